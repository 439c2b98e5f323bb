/*
 * Takes both table booking summaries from the shared details, so an edit there shows here too.
 */
import type { CuisineRecord } from '../model';
import { tableConfirmation, tableDetailsWithTime } from '../shared/details';

export const cuisine: CuisineRecord = {
  saveImageForConfirmationPage: true,
  quickBookDetails: tableDetailsWithTime,
  confirmationDetails: tableConfirmation,
};
