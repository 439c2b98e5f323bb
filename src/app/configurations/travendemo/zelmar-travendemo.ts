/*
 * Builds the demo hotel's page tree from the shared demo services and a few pages of its own.
 */
import { demoServices } from '../shared/demo-services';
import { advert, category, detail, list, map, pageTree, positionWithWeather, rooms, to } from '../shared/page-tree';

/**
 * The const assertion keeps this a pair, which TypeScript needs to spread it into two arguments.
 * The hotel, the Main House and both room ranges use it.
 */
const mainHouse = [35.0162, 34.0496] as const;

/**
 * Pages written after demoServices() replace any it returns under the same id. Linked ids without
 * a page here, such as 21 and 28, have to come from that call.
 */
export const travenDemo = pageTree(
  {
    hotelId: 1,
    hotelName: 'Traven Demo Hotel',
    ...positionWithWeather(...mainHouse),
    booking: 'https://book.example/traven',
    bookingLinkEnabled: '1',
  },
  { id: 16, tiles: [to(17, 'pool-palms.jpg'), 49, 55, 21, to(20, 'lobby-desk.jpg')], menu: [to(28, 'star-outline')] },
  {
    ...demoServices(),
    17: list('The hotel', [to(48, 'lobby-library.jpg'), to(63, 'resort-above.jpg'), 67, 75, 78, to(21, 'pier-concert.jpg')]),
    48: advert('Hotel guide', 'https://traven.example/hotel-guide.pdf'),
    63: map('Hotel map', 'resort', [
      category('Buildings & rooms', 'room', [
        ['Main House', ...mainHouse],
        ['Fig Tree Wing', 35.0171, 34.0485],
        ['Carob Court', 35.0153, 34.0482],
        ['Pool Pavilion', 35.0158, 34.0507],
        ['Beach Club', 35.0167, 34.0515],
        ['Conference Hall', 35.0148, 34.0499],
        ...rooms({ first: 101, last: 125 }, ...mainHouse),
        ...rooms({ first: 201, last: 225 }, ...mainHouse),
      ]),
    ]),
    49: detail('Dining', ['dish-meze.jpg']),
    55: detail('Spa', ['hammam-blue.jpg']),
    20: list('Guest services', [23, 24, 25, 30, 56, 57, 58, 59, 60, 61, 62, 28]),
  },
);
