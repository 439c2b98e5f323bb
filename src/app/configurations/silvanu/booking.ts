/*
 * Sets the photo height and the text colour of room entries.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = { roomEntryStyle: { '--photo-height': '224px', color: 'var(--app-accent)' } };
