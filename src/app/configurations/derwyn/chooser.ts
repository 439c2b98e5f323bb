/*
 * Offers the two derwyn properties as picture bands; ids 1 and 2 recur as keys in the other derwyn
 * records.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'bands',
  tiles: [
    { id: 1, name: 'Derwyn Cliffs', picture: 'cliff.jpg' },
    { id: 2, name: 'Derwyn Meadows', picture: 'meadow.jpg' },
  ],
};
