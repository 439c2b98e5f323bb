/*
 * Offers a choice of two hotels as rows.
 */
import type { ChooserRecord } from '../model';

/**
 * The ids, 1 and 3, match the hotelId values in the two page trees.
 */
export const chooser: ChooserRecord = {
  look: 'rows',
  badge: 'anniversary.png',
  nameStyle: { 'text-transform': 'uppercase' },
  tiles: [
    { id: 1, name: 'Toldevin Grand', picture: 'facade.jpg', stars: 5 },
    { id: 3, name: 'Toldevin Lodge', picture: 'village.jpg' },
  ],
};
