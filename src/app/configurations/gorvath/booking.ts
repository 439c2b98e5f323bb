/*
 * Colours gorvath's booking calendar and room entries through CSS variables, with photos 200px
 * high.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  bookingSearchCallendarStyle: { color: 'var(--ion-color-secondary)' },
  roomEntryStyle: { '--photo-height': '200px', color: 'var(--app-accent)' },
};
