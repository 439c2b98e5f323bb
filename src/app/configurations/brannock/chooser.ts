/*
 * Describes the property's chooser: a grid of tiles, its slides and its actions. The ids don't
 * follow the array order, so neither can be derived from the other.
 */
import type { ChooserRecord } from '../model';

export const chooser: ChooserRecord = {
  look: 'grid',
  slides: ['seaside-noon.jpg', 'sunset.jpg'],
  tiles: [
    { id: 3, name: 'Brannock Bay', picture: 'bay.jpg' },
    { id: 7, name: 'Brannock Harbour', picture: 'harbour.jpg' },
    { id: 4, name: 'Brannock Palms', picture: 'palm.jpg' },
    { id: 2, name: 'Brannock Pool Villas', picture: 'pool.jpg' },
    { id: 5, name: 'Brannock Village', picture: 'village.jpg' },
    { id: 6, name: 'Brannock Spa', picture: 'spa.jpg' },
  ],
  actions: ['loyalty', 'safety', 'book'],
};
