/*
 * Shows two bands whose tile ids equal the property ids used in the group's other records.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'bands',
  tiles: [
    { id: 1, name: 'Nurbain Beach', picture: 'beach.jpg' },
    { id: 2, name: 'Nurbain Gardens', picture: 'garden.jpg' },
  ],
  notice: true,
};
