import { addYears } from 'date-fns';
import { dayText } from '../../services/utils/format/days';

/** The first and the last day for which a facility or a treatment can be booked. */
export const bookingDays = (today = new Date()) => ({ min: dayText(today), max: dayText(addYears(today, 5)) });
