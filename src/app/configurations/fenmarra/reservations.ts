/*
 * Turns off the next-week calendar and reuses the shared reservation details list.
 */
import type { ReservationsRecord } from '../model';
import { reservationDetails } from '../shared/details';

export const reservations: ReservationsRecord = { nextWeekCalendar: false, detailsListConfig: reservationDetails };
