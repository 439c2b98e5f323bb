/*
 * Offers the three hotels as buttons over a sea picture, in the order Shore, Lagoon, Heights
 * rather than by id.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'buttons',
  background: 'sea.jpg',
  tiles: [
    { id: 2, name: 'Veltrano Shore', picture: '' },
    { id: 3, name: 'Veltrano Lagoon', picture: '' },
    { id: 1, name: 'Veltrano Heights', picture: '' },
  ],
};
