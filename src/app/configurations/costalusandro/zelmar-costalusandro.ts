import { detail, list, pageTree, service, to } from '../shared/page-tree';

/** Both hotels share the resort's tree, and with it the name of the first. */
export const costaLusandro = (hotelId: number) =>
  pageTree(
    { hotelId, hotelName: 'Lusandro Bay', whatsApp: '+306900000450', loyalty: '1', bookingLinkEnabled: '1' },
    { id: 344, tiles: [346, 345, 351, 348, 349, 350, to(360, 'families-beach.jpg')] },
    {
      346: service('calendarotherview', 'Today at the resort'),
      345: detail('Restaurants', ['restaurant-bay.jpg']),
      351: list('Sports', [352, 353, 354, 355, 356, 357, 358, 359]),
      352: detail('Tennis', ['tennis-clay.jpg'], 'Six clay courts, floodlit until ten. Rackets and balls are free for our guests.'),
      353: detail('Golf', ['meadow-golf.jpg'], 'Eighteen holes between the olive groves and the sea. The shuttle runs every half hour.'),
      354: detail('Sailing', ['sailing-dinghies.jpg'], 'Dinghies and catamarans wait on Bay Beach. The wind is gentlest before noon.'),
      355: detail('Diving', ['diving-reef.jpg'], 'Try it in the pool first, then join the boat to the reef. From ten years of age.'),
      356: detail('Cycling', ['road-cycling.jpg'], 'Road bikes, e-bikes and four marked routes. Guided rides leave the square at nine.'),
      357: detail('Yoga', ['yoga-pier.jpg'], 'Every morning at half past seven on the pier. Mats are provided; beginners are welcome.'),
      358: detail('Swimming', ['pool-lanes.jpg'], 'A heated 25-metre pool, with two lanes kept free for swimmers all day.'),
      359: detail('Hiking', ['path-ridge.jpg'], 'Old mule paths lead from our gate to the ridge. Ask reception for a map and a picnic.'),
      348: detail('Experiences', ['vineyard-hills.jpg']),
      349: detail('Wellness', ['spa-stones.jpg']),
      350: detail(
        'Shopping',
        ['village-shops.jpg'],
        'Linen, ceramics and our own olive oil, in the lanes round the Village Square. The shops are open from ten to ten.',
      ),
      // Without a photo of its own, the home screen lists what stands behind it.
      360: detail('Kids & teens', ['aaaa']),
    },
  );
