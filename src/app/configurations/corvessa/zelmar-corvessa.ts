/*
 * Builds the page tree of corvessa from three parts: the hotel's data, the root page with its
 * tiles, tabs, menu and flow buttons, and a record of pages by id. Links are plain ids or ids
 * wrapped by to() with a picture or icon.
 */
import { advert, detail, gallery, list, pageTree, service, to } from '../shared/page-tree';

/**
 * Split on runs of whitespace, so a line break with its indent counts as one separator. The text
 * must begin and end with a name, or an empty entry would become '.jpg'. The 21 names turn into
 * files such as 'facade-morning.jpg'.
 */
const photos = `facade-morning lobby-arches suite-corner breakfast-loggia pool-roof room-night terrace-dusk dish-risotto wine-cellar
  spa-stone hammam-blue garden-lemon cocktail-hour olive-grove village-steps harbour-dawn pier-swimmers cove-turquoise sailing-noon
  vineyard-autumn sunset-lighthouse`;

/**
 * Each id linked from the root or a list has an entry in the page record: tile 4 opens a list,
 * whose link 16 opens the check-in service. Numeric keys enumerate in ascending order however they
 * are written, so display order belongs in the arrays.
 */
export const corvessa = pageTree(
  { hotelId: 1, hotelName: 'Corvessa' },
  {
    id: 3,
    tiles: [to(4, 'lobby-arches.jpg'), 5, 6, 7, 8, to(9, 'pier-swimmers.jpg')],
    tabs: [to(10, 'stay.png')],
    menu: [to(11, 'calendar-outline', 2), to(12, 'star-outline', 3), to(13, 'call-outline', 5), to(14, 'globe-outline', 5)],
    flowButtons: [to(15, 'info.png')],
  },
  {
    4: list('Services', [16, 17, 18, 19]),
    16: service('checkin'),
    17: service('roomservice'),
    18: service('cleaning'),
    19: service('wakeup'),
    5: detail('Dining', ['dish-risotto.jpg']),
    6: detail('Spa', ['spa-stone.jpg']),
    7: detail('Days out', ['vineyard-autumn.jpg']),
    8: gallery(
      'Photos',
      photos.split(/\s+/).map((name) => `${name}.jpg`),
    ),
    9: list('Follow us', [to(20, 'sunset-lighthouse.jpg'), to(21, 'village-steps.jpg')]),
    20: advert('Our photo diary', 'https://photos.example/corvessa'),
    21: advert('Guest reviews', 'https://reviews.example/corvessa'),
    10: service('booking', 'Stay again'),
    11: service('calendar'),
    12: service('feedback'),
    13: detail(
      'Contact',
      ['reception.jpg'],
      'Someone is at the desk day and night: dial 1, or write to <a href="mailto:desk@corvessa.example">desk@corvessa.example</a>.',
    ),
    14: advert('Our website', 'https://corvessa.example'),
    15: detail(
      'Good to know',
      ['breakfast-loggia.jpg'],
      'Breakfast is on the loggia from 7:30 to 11:00. The roof pool opens at eight, and the 140 steps to the harbour have a lift beside them.',
    ),
  },
);
