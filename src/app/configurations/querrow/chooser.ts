/*
 * Lists the three Querrow hotels to choose from; the ids match the zelmalConfig keys in global.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'rows',
  tiles: [
    { id: 2, name: 'Querrow Beach', picture: 'beach.jpg' },
    { id: 3, name: 'Querrow Town', picture: 'town.jpg' },
    { id: 4, name: 'Querrow Village', picture: 'windmills.jpg' },
  ],
};
