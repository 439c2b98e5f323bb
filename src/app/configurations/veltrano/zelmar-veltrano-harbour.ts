/*
 * Describes the Harbour as plain data and passes it to the veltrano function, which turns it into
 * the full page tree. The numbers in tiles, menu, tabs, unlisted and services are page ids that
 * end up as keys of one record, so each has to be unique within the hotel.
 */
import { detail, service } from '../shared/page-tree';
import { veltrano } from './zelmar-veltrano';

/**
 * The ids run from 200 to 217, each used for one page. With no programmes given, the events tile
 * 200 opens the calendar service itself instead of a list. There is no flow button either. The
 * services tile 203 lists 207 and then 217, in the order written here, while 204 and 205 get pages
 * that neither a tile nor the menu names.
 */
export const harbour = veltrano({
  hotelId: 5,
  name: 'Veltrano Harbour',
  position: [44.2738, 9.4012],
  bookingCode: 'VELTHARB',
  mapTitle: 'Harbour map',
  about: [
    'harbour-boatyard.jpg',
    'A boatyard until 1962, the hotel still has its slipway and twelve moorings for guests. Every room looks out on the masts.',
  ],
  root: 70,
  tiles: {
    events: [200, 'cocktail-quay.jpg'],
    dining: [201, 'dish-anchovies.jpg'],
    spa: [202, 'spa-salt.jpg'],
    services: [203, 'room-porthole.jpg'],
    map: [208, 'cove-above.jpg'],
    activities: [209, 'sailing-dinghies.jpg'],
  },
  menu: { booking: 210, about: 213, feedback: 211, contact: 214, safety: 215, weather: 216 },
  tabs: { booking: 212, offers: 206, bookingOrder: 3 },
  unlisted: { roomService: 204, transport: 205 },
  services: [
    [207, service('checkin')],
    [217, detail('Excursions', ['boat-gulf.jpg'])],
  ],
  places: {
    general: [
      ['RECEPTION', 44.2734, 9.40082],
      ['QUAY ENTRANCE', 44.27252, 9.4006],
      ['GARAGE', 44.27417, 9.39965],
      ['TAXI RANK', 44.27301, 9.40053],
      ['CONCIERGE', 44.27337, 9.39954],
      ['MOORINGS OFFICE', 44.27369, 9.40113],
      ['LUGGAGE ROOM', 44.2733, 9.40016],
    ],
    dining: [
      ['LO SCALO', 44.27485, 9.39971],
      ['THE SAIL LOFT', 44.27389, 9.39965],
      ['FRITTO KIOSK', 44.27394, 9.39912],
      ['BREAKFAST VERANDA', 44.27389, 9.40331],
      ['GELATERIA', 44.27496, 9.40206],
      ['LANTERN BAR', 44.27273, 9.4024],
      ['POOL BAR', 44.2739, 9.40243],
    ],
    sports: [
      ['ROOF POOL', 44.27493, 9.40255],
      ['BATHING DECK', 44.27293, 9.40128],
      ['GYM', 44.27334, 9.39913],
      ['SAILING SCHOOL', 44.27303, 9.40205],
      ['DIVING CENTRE', 44.27526, 9.40097],
      ['PADDLEBOARD HIRE', 44.27526, 9.4006],
      ['BICYCLE HIRE', 44.27291, 9.4],
    ],
    various: [
      ['SPA', 44.2742, 9.40296],
      ['PLAYROOM', 44.27489, 9.40111],
      ['CHART ROOM', 44.27429, 9.40252],
      ['CHANDLERY', 44.27247, 9.40191],
      ['LAUNDRETTE', 44.2746, 9.4011],
      ['FIRST AID', 44.27326, 9.40252],
      ['CASH MACHINE', 44.27348, 9.40317],
    ],
  },
});
