import type { BookingRecord } from '../model';

export const booking: BookingRecord = { bookingSearchCallendarStyle: { color: 'var(--ion-color-secondary)' } };
