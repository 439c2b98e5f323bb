import { addYears, parseISO } from 'date-fns';
import { dayText } from '../../services/utils/format/days';
import { injectToday } from '../../services/utils/view/clock';

/**
 * Returns a function for the first and the last day for which a facility or a treatment can be booked. Call it in the injection context
 * of a page.
 */
export const injectBookingDays = () => {
  const today = injectToday();
  return () => ({ min: today(), max: dayText(addYears(parseISO(today()), 5)) });
};
