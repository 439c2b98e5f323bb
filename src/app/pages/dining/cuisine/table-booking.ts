import type { NumberOrText } from '../../../models/number-or-text';
import type { TableBookingData } from '../../../models/restaurants/restaurant-search';
import type { StayDates } from '../../../services/utils/account/stay-conditions';
import { dayText } from '../../../services/utils/format/days';

export const MAX_PARTY = 6;
/** The `reservationType` query parameter that selects iHost; with any other, tables are booked at Didoraz. */
export const IHOST = 'iHostRestaurant';
export const CONFIRMED = 'Thank you, your booking has been confirmed. Enjoy your meal!';

/** The booking with all that the details page adds, as its summary and the confirmation show it. */
export interface TableBooking extends TableBookingData {
  readonly name?: string;
  readonly surname?: string;
  readonly customerId?: string;
  readonly notes?: string;
  readonly location?: NumberOrText;
  /** The stay's reservation id. */
  readonly reservationNumber?: NumberOrText;
}

/** Whether a day lies ahead and within the guest's stay, as far as that is known. A guest may have picked it before logging in. */
export const fitsStay = (date: string, guest: StayDates | null, today = dayText(new Date())): boolean =>
  today <= date && (guest?.checkin || date) <= date && date <= (guest?.checkout || date);

/** The `date` and `dateTimestamp` of a booking on a day such as "2030-05-01". */
export const onDay = (date: string) => ({ date, dateTimestamp: Date.parse(date) / 1000 });

/** The record for `<app-details-list>`. Midnight UTC is still the day before west of Greenwich, so the date rows get the day's text. */
export const summaryOf = (booking: TableBooking): object => ({ ...booking, dateTimestamp: booking.date });
