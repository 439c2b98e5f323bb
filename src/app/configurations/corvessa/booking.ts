/*
 * Lists the payment cards of corvessa, pairing each id with the label for the guest.
 */
import type { BookingRecord } from '../model';

export const booking: BookingRecord = {
  cardTypes: [
    { id: 'DIN', label: 'Diners Club' },
    { id: 'Maes', label: 'Maestro' },
    { id: 'Visa', label: 'Visa' },
    { id: 'MC', label: 'MasterCard' },
    { id: 'AmEx', label: 'American Express' },
  ],
};
