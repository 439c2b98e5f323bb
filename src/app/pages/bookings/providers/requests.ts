import { map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { GuestRequestRecord } from '../../../models/my-bookings/guest-request-record';
import { textOf } from '../../../models/records';
import { appLanguage } from '../../../services/utils/language/language';
import type { StatusKind } from '../card/card';
import type { Provider } from './provider';

const { roomService } = environment.hotelEnvironment.config;

/** The status of a request for which the property proposes another time. */
export const NEW_TIME = 8;

/** Style and translation key by status code. Without a key the back end's own text shows. */
const STATUSES = new Map<unknown, readonly [StatusKind, string?]>([
  [1, ['done', 'MyBookings.Done']],
  [2, ['accepted', 'MyBookings.Accepted']],
  [3, ['cancelled', 'MyBookings.Rejected']],
  [4, ['deleted', 'MyBookings.Deleted']],
  [7, ['cancelled', 'MyBookings.Cancelled']],
  [NEW_TIME, ['new']],
  ['', ['unread', 'MyBookings.Unread']],
]);

/** The requests and orders in the property's own back end. */
export const requests: Provider<GuestRequestRecord> = {
  route: '/bookings/zelmar-reservations',
  label: 'MyBookings.Other',
  title: 'MyBookings.MyBookings',
  customHeader: true,
  isOn: true,
  fetch: ({ users }) => users.requests().pipe(map((reply) => reply?.result)),
  handOver: 'state',
  category: 'zelmarReservations',
  entries: (records) => records.filter((request) => !(roomService?.showPickUpTrayPage && request.class === 'ContactMe')),
  card: ({ titleOnly, faculty, executedAt, status, statusName }, text) => {
    const title = textOf(titleOnly);
    const [kind, label] = STATUSES.get(status) ?? [];
    return {
      title: `${appLanguage() === 'en' ? title : text(`Services.${title}`, title)} ${textOf(faculty)}`,
      time: textOf(executedAt).slice(0, 16),
      status: roomService?.zelmarReservationsHideStatus ? undefined : { kind, text: label ? text(label) : textOf(statusName) },
    };
  },
};
