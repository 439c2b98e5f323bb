/*
 * Offers the hotels as a grid of pictures, with one extra action for the booking site.
 */
import type { ChooserRecord } from '../model';

/**
 * The ids are not positions: Sands comes first with id 2, and 3 is not in use. Reorder the tiles
 * freely, but keep each id with its hotel.
 */
export const chooser: ChooserRecord = {
  look: 'grid',
  tiles: [
    { id: 2, name: 'Zandrel Sands', picture: 'beach.jpg' },
    { id: 1, name: 'Zandrel Palace', picture: 'facade.jpg' },
    { id: 4, name: 'Zandrel Cove', picture: 'bay.jpg' },
    { id: 5, name: 'Zandrel Marina', picture: 'pier.jpg' },
    { id: 6, name: 'Zandrel Olive Grove', picture: 'garden.jpg' },
    { id: 7, name: 'Zandrel Terraces', picture: 'terrace.jpg' },
    { id: 8, name: 'Zandrel Sunset', picture: 'sunset.jpg' },
  ],
  actions: ['bookSite'],
};
