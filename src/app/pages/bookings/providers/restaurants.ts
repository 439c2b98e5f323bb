/*
 * Describes the sources of restaurant bookings as `Provider` objects that share one shape. `fetch`
 * gets the list out of the reply, `entries` filters or sorts it, and `card` turns one record into
 * display texts. `cancel.isAllowed` decides from the record alone whether `send` may be offered.
 * The objects hold no state of their own; the account's key and the services come in as arguments.
 * Fields of a record may be missing or of another type, so they are mostly read through `textOf`.
 */
import { startOfSecond } from 'date-fns';
import { trashOutline } from 'ionicons/icons';
import { map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { LocalStorage } from '../../../constants/local-storage';
import type { AlenoReservation, IhostReservation, RestaurantBookingRecord } from '../../../models/my-bookings/provider-bookings';
import { isRecord, textOf } from '../../../models/records';
import type { DidorazReservation } from '../../../models/restaurants/didoraz-reservation';
import { requireOwnAnswer } from '../../../models/result-envelope';
import { dateText, readMoment } from '../../../services/utils/format/days';
import type { Status } from '../card/card';
import { clockText, latestFirst, type Notice, type Provider, scriptStatus, statuses } from './provider';

/**
 * Read once when the module loads, so `isOn` doesn't change while the app runs.
 */
const { additionalBookingTypes: switches, config, didorazReservations } = environment.hotelEnvironment;

/**
 * The lookup is exact: 'canceled' with one l is known, 'cancelled' is not. With a `Map`, a status
 * such as 'constructor' finds nothing, as it might in a plain object.
 */
const ALENO_STATUSES = new Map<unknown, Status>([
  ['reserved', { kind: 'accepted', text: 'MyBookings.Reserved' }],
  ['canceled', { kind: 'cancelled', text: 'MyBookings.Cancelled' }],
]);

export const aleno: Provider<AlenoReservation> = {
  route: '/bookings/aleno-reservations',
  label: 'MyBookings.Aleno',
  isOn: switches.aleno,
  key: 'email',
  fetch: ({ users, key }) => users.getalenoReservations(key),
  handOver: 'state',
  // Entries whose day can't be read go to the end.
  entries: (records) => latestFirst(records, ({ selectedDate }) => readMoment(textOf(selectedDate))),
  card: ({ restaurantName, selectedDate, status }, text) => {
    // An unknown status leaves `known` undefined, and the card then shows no status rather than
    // the raw word.
    const known = ALENO_STATUSES.get(status);
    return { title: textOf(restaurantName), time: textOf(selectedDate), status: known && { ...known, text: text(known.text) } };
  },
  cancel: {
    // The id is all that `send` passes on, so without one there is nothing to cancel by.
    isAllowed: ({ status, reservationId }) => status === 'reserved' && !!textOf(reservationId),
    send: ({ users }, { reservationId }) => users.cancelalenoReservations({ reservationId }),
    notice: (reply) => ({ header: 'Information', message: reply?.message }),
  },
};

/**
 * Maps each status name to its style, and the function builds the translation key from the name. A
 * name that isn't listed shows as the back end wrote it, without a style.
 */
const ihostStatus = statuses(
  {
    Completed: 'accepted',
    CheckedOut: 'accepted',
    'CheckedIn(Partial)': 'accepted',
    CheckedIn: 'accepted',
    Upcoming: 'accepted',
    NotConfirmed: 'new',
    LateBooking: 'new',
    Pending: 'new',
    Waiting: 'new',
    Cancelled: 'cancelled',
    NotShown: 'cancelled',
    Rejected: 'cancelled',
  },
  (name) => `MyBookings.IHost.${name}`,
);
/**
 * Lists what can't be cancelled, so a status that is in neither table, even an empty one, still
 * allows it.
 */
const IHOST_CLOSED = ['CheckedOut', 'Cancelled', 'NotShown', 'Rejected'];

export const iHost: Provider<IhostReservation> = {
  route: '/bookings/ihost-reservations',
  label: 'MyBookings.IHost.Title',
  empty: ['MyBookings.IHost.noResultsTitle', 'MyBookings.IHost.noResultsSubtitle'],
  customHeader: true,
  isOn: switches.iHost,
  key: 'customerId',
  fetch: ({ users, key }) => users.getIhostReservations({ test: false, customerId: key }).pipe(map((reply) => reply?.reservations)),
  handOver: LocalStorage.ihostReservations,
  category: 'iHost',
  // Name, time and status all lie in the details, so a record without them would give an empty
  // card.
  entries: (records) => records.filter(({ reservationDetails }) => isRecord(reservationDetails)),
  // Cutting at 16 characters turns '2030-05-01T20:00:00+03:00' into '2030-05-01T20:00'. The time
  // stays as written and isn't converted to the device's time zone.
  card: ({ reservationDetails: details }, text) => ({
    title: textOf(details?.reservationName),
    time: textOf(details?.arrivalTime).slice(0, 16),
    status: ihostStatus(textOf(details?.reservationsStatus), text),
  }),
  cancel: {
    isAllowed: ({ reservationDetails }) => !IHOST_CLOSED.includes(textOf(reservationDetails?.reservationsStatus)),
    // The request carries the whole reservation with just its status replaced. Both levels are
    // copied, so the record on display keeps its old status if the request fails.
    send: ({ users }, reservation) =>
      users.cancelIhostReservations({
        ...reservation,
        reservationDetails: { ...reservation.reservationDetails, reservationsStatus: 'Cancelled' },
      }),
    notice: (reply) => ({ header: 'Cancelled', message: reply?.ErrorDescription }),
  },
};

export const restaurantHistory: Provider<RestaurantBookingRecord> = {
  route: '/bookings/restaurants-history',
  label: 'MyBookings.restaurantHistory.title',
  title: 'MyBookings.restaurantHistory.pageTitle',
  isOn: true,
  key: 'email',
  fetch: ({ users, key }) => users.getRestaurantsHistory(key).pipe(map((reply) => reply?.data)),
  category: 'restaurantHistory',
  entries: (records) => records,
  card: ({ restaurant_name, status, dt, dt_to, people, payment_method, total }, text) => {
    // Empty texts go before the join, so a booking with only a start reads '19:00' and not '19:00
    // - '.
    const hours = [dt, dt_to].map((moment) => dateText(textOf(moment), 'HH:mm')).filter(Boolean);
    return {
      title: textOf(restaurant_name),
      badge: scriptStatus(textOf(status), text),
      rows: [
        [text('MyBookings.restaurantHistory.bookingDayLabel'), dateText(textOf(dt), 'dd/MM/yyyy')],
        [text('MyBookings.restaurantHistory.bookingHoursLabel'), hours.join(' - ')],
        [text('MyBookings.restaurantHistory.peopleLabel'), textOf(people)],
        [text('MyBookings.restaurantHistory.paymentMethodLabel'), textOf(payment_method)],
        [text('MyBookings.restaurantHistory.totalPriceLabel'), textOf(total)],
      ],
    };
  },
  cancel: {
    label: 'MyBookings.restaurantHistory.cancelButton',
    question: {
      message: 'MyBookings.restaurantHistory.notificationMessageToDelete',
      reject: 'MyBookings.restaurantHistory.cancelReject',
      accept: 'MyBookings.restaurantHistory.cancelAccept',
    },
    // The comparison minds the letter case: 'Pending' can't be cancelled.
    isAllowed: ({ status, id }) => status === 'pending' && !!textOf(id),
    send: ({ users, key }, { id }) => users.deleteRestaurantsHistory(id, key),
  },
};

export const RESERVATION_CANCELLED = { header: 'Confirmation', message: 'Your reservation has been cancelled' } as const satisfies Notice;

/**
 * Matches a clock time that ends in Z or an offset. The T or blank in front is needed because
 * otherwise the '-01' of a bare '2030-05-01' would pass for an offset.
 */
const HAS_OFFSET = /[T ][\d:.]+(Z|[+-][\d:]+)$/;

const didorazDate = ({ reservationDateTime }: DidorazReservation) => readMoment(textOf(reservationDateTime));

/** The table system marks the restaurant's clock time as UTC, so a time with an offset shows in UTC and one without as written. */
const didorazTime = (reservation: DidorazReservation): string => {
  // A trailing blank would keep the pattern, which is tied to the end of the text, from seeing the
  // offset.
  const written = textOf(reservation.reservationDateTime).trim();
  // `toISOString` writes UTC: '2030-05-01T20:00:00Z' keeps its 20:00, where a device three hours
  // ahead would show 23:00 in local time. A time with an offset that can't be read becomes empty.
  return clockText(HAS_OFFSET.test(written) ? (didorazDate(reservation)?.toISOString() ?? '') : written);
};

export const didoraz: Provider<DidorazReservation> = {
  route: '/bookings/restaurant-reservations',
  empty: ['Notifications.NothingHappenedYet', 'MyBookings.NoReservations'],
  customHeader: true,
  isOn: didorazReservations,
  key: 'customerId',
  fetch: ({ tables, key }) =>
    (config.cuisine?.fetchNewReservationService ? tables.getNewDidorazReservations(key) : tables.getDidorazReservations(key)).pipe(
      map(requireOwnAnswer),
    ),
  leavesEmptyListOut: true,
  // Only the number 1 passes, not '1' as text. Cancelling sends the same record with status -1,
  // which this filter would drop.
  entries: (records) =>
    latestFirst(
      records.filter(({ status }) => status === 1),
      didorazDate,
    ),
  // The card's status line serves for the date here, since all entries have the same status.
  card: (reservation, text) => ({
    title: `${text('MyBookings.Restaurant')}${text('general.colon')} ${textOf(reservation.restaurantName)}`,
    status: { label: text('Common.Date'), text: didorazTime(reservation) },
  }),
  cancel: {
    icon: trashOutline,
    failure: 'Something went wrong',
    // An unreadable date counts as 1970 and so is never ahead. Both sides are cut to whole
    // seconds, and a table in the current second can no longer be cancelled.
    isAllowed: (reservation) => !!textOf(reservation.id) && startOfSecond(didorazDate(reservation) ?? 0) > startOfSecond(new Date()),
    send: ({ tables }, reservation) => tables.removeDidorazReservation({ ...reservation, status: -1 }),
    notice: () => ({ ...RESERVATION_CANCELLED, route: '/tabs/home' }),
  },
};
