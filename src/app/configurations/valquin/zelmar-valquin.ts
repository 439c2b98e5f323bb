/*
 * Builds a single-language page tree with two picture tiles: 4 opens the calendar service, 5 a
 * weather advert. Tile ids match the node keys.
 */
import { advert, pageTree, service, to } from '../shared/page-tree';

export const valquin = pageTree(
  { hotelId: 1, hotelName: 'Valquin Wine Estate', bookingLinkEnabled: '1', loyalty: '1' },
  { id: 3, tiles: [to(4, 'terrace-evening.jpg'), to(5, 'windmill-ridge.jpg')] },
  {
    4: service('calendar', 'Today', { subtitle: 'Tastings, walks and cellar tours' }),
    5: advert('Weather', 'https://forecast.example/valquin'),
  },
);
