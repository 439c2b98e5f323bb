/*
 * Shows the hotel chooser as a grid of pictures. Tile ids are the hotel keys of the global record,
 * so 3 stands for the Lagoon.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'grid',
  background: 'sunset.jpg',
  brands: ['collection-logo-white.png', 'suites-logo-white.png'],
  tiles: [
    { id: 3, name: 'Veltrano Lagoon', picture: 'pool.jpg' },
    { id: 6, name: 'Veltrano Suites', picture: 'room.jpg' },
    { id: 2, name: 'Veltrano Shore', picture: 'beach.jpg' },
    { id: 4, name: 'Veltrano Old Town', picture: 'town.jpg' },
  ],
};
