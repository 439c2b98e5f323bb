import type { BarMenu, DetailsField } from './values';

export type ReservationType = 'RESTAURANT' | 'FACILITY' | 'SPA' | 'EVENTS';

export interface ReservationsRecord {
  readonly myActivitiesReservationsPageImage?: string;
  readonly menuItems?: BarMenu<ReservationType>;
  /** Shows the next seven days instead of the guest's stay. */
  readonly nextWeekCalendar?: boolean;
  readonly fetchTestReservations?: boolean;
  readonly detailsListConfig?: readonly DetailsField[];
}
