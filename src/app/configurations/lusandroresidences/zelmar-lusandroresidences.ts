import { detail, list, pageTree, to } from '../shared/page-tree';

/** The golf and wellness lists are rows of text, with no picture above them. */
const rows = (...ids: number[]) => ids.map((id) => to(id, 'dummy.png'));

export const lusandroResidences = pageTree(
  { hotelId: 7, hotelName: 'Lusandro Residences', bookingLinkEnabled: '1', loyalty: '1' },
  { id: 821, tiles: [822, 823, 828] },
  {
    // With the placeholder for a picture, the home shows this page as a heading without a card.
    822: detail('My bookings', ['aaaa'], 'Your villa host can also book tables, tee times and treatments for you: dial 7 from the villa.'),
    823: list('Restaurants', [824, 825, 826, 827]),
    824: detail('Thalassa', ['thalassa-terrace.jpg']),
    825: detail('The Olive Press', ['olive-press.jpg']),
    826: detail('Kumo', ['kumo.jpg']),
    827: detail('Salt Bar', ['bar-lanterns.jpg']),
    828: list('Sports & wellness', [to(829, 'golf-hills.jpg'), 836, to(837, 'hammam-marble.jpg')]),
    829: list('Golf', rows(830, 831, 832, 833, 834, 835)),
    830: detail('The Dunes Course', ['golf-cliff.jpg'], 'Eighteen holes along the shore, par 71. The wind rises after noon.'),
    831: detail('The Bay Course', ['golf-cove.jpg'], 'Par 70, with the sea in view from every tee and in play on three.'),
    832: detail('The Hills Course', ['golf-hills.jpg'], 'Our longest round, par 72, high above the villas. A buggy is included.'),
    833: detail('The Olive Nine', ['golf-olives.jpg'], 'Nine short holes among old trees, for beginners and for the hour before dinner.'),
    834: detail('Clubs & buggies', ['golf-path.jpg'], 'Hire clubs at the pro shop, or leave your own with us between your stays.'),
    835: detail('Tournaments', ['golf-meadow.jpg'], 'Owners play for the Residents’ Cup on the first Saturday of each month.'),
    836: detail('Tennis', ['tennis-olives.jpg']),
    837: list('Wellness', rows(838, 839, 840, 841)),
    838: detail('Lusandro Spa', ['spa-oils.jpg']),
    839: detail('The Bath House', ['hammam-dome.jpg'], 'Steam room, sauna and three sea-water pools, open to residents from eight.'),
    840: detail('Bay Health Club', ['pool-lanes.jpg'], 'A gym above the beach and a heated 25-metre pool. Your villa key opens both.'),
    841: detail('Village Studio', ['yoga-morning.jpg'], 'Yoga at eight and Pilates at six. Our trainers also come to your terrace.'),
  },
);
