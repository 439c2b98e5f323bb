/*
 * Shows operational times and sets spa as the booking slide.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = { cssClassName: 'silvanu', showOperationalTimes: true, slideBooking: 'spa' };
