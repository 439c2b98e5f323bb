import { environment } from '../../../../environments/environment';
import type { NamedScreen } from '../dialogs/alert.service';

const { additionalBookingTypes: providers, didorazReservations } = environment.hotelEnvironment;

const bookings = (route: string): NamedScreen => ({ name: 'MyBookings.MyBookings', route });
const hub = bookings('/bookings');

/** Which screen lists what guests create at the property. Where none does, only the staff can tell. */
export const screenWith = {
  request: bookings('/bookings/zelmar-reservations'),
  didorazTable: didorazReservations ? bookings('/bookings/restaurant-reservations') : undefined,
  iHostTable: providers.iHost ? hub : undefined,
  mindbodyVisit: providers.mindbody ? hub : undefined,
  tour: providers.pemmory ? hub : undefined,
  voucher: { name: 'loyalty.listPageTitle', route: '/tabs/home/loyalty/list' },
  message: { name: 'Messages.MY MESSAGES', route: '/chat' },
  checkIn: undefined,
  /** For the log-in. */
  account: undefined,
  /** In the points scheme. */
  membership: undefined,
  /** A spa's or a golf club's. */
  slot: undefined,
  /** The collection of a tray. */
  tray: undefined,
  /** Of the guest's account. */
  deletion: undefined,
} satisfies Record<string, NamedScreen | undefined>;

export type Created = keyof typeof screenWith;

const OTHERS: readonly Created[] = ['voucher', 'message', 'checkIn', 'account', 'membership', 'deletion'];

/** Whether the lists of the guest's bookings may show it. */
export const isBooking = (created: Created): boolean => !OTHERS.includes(created);
