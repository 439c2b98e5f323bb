import { advert, detail, list, pageTree, service, to } from '../shared/page-tree';

export const pemmory = pageTree(
  { hotelId: 1, hotelName: 'pemmory' },
  {
    id: 9,
    tiles: [to(10, 'sailing-open-sea.jpg'), to(11, 'pier-departure.jpg'), to(12, 'pool-deck.jpg')],
    menu: [to(28, 'call'), to(29, 'information-circle')],
  },
  {
    10: list('About Pemmory', [15, 16, 43, 17, 18, 19]),
    15: detail(
      'Our story',
      ['sea-horizon.jpg'],
      'We began in 1962 with one mail boat. Three generations on, our ships are still small enough for harbours that others sail past.',
    ),
    16: detail(
      'The fleet',
      ['boat-fleet.jpg'],
      `<p><b>Pemmory Dawn</b> carries 420 guests on seven decks, with two pools and an open bridge.</p>
      <p><b>Pemmory Star</b> carries 260, and has a platform at the stern from which you can swim.</p>`,
    ),
    43: detail(
      'Itineraries',
      ['island-route.jpg'],
      `<ul><li><b>Island Weekend:</b> three nights, leaving on Fridays</li><li><b>White Harbours:</b> four nights, leaving on Mondays</li>
      <li><b>The Grand Circle:</b> seven nights, from May to October</li></ul>`,
    ),
    17: detail(
      'Destinations',
      ['harbour-white.jpg'],
      'The windmills of Anemoussa, the crater bay of Thermia, the old town of Kastrelli: we stay late in each, so you can dine ashore.',
    ),
    18: detail(
      'Port agents',
      ['pier-agents.jpg'],
      `<p>If you are delayed ashore, call our agent at once.</p>
      <ul><li>Anemoussa: <a href="tel:+442079460211">+44 20 7946 0211</a></li>
      <li>Thermia: <a href="tel:+442079460212">+44 20 7946 0212</a></li>
      <li>Kastrelli: <a href="tel:+442079460213">+44 20 7946 0213</a></li></ul>`,
    ),
    19: detail(
      'Calling the ships',
      ['sky-signal.jpg'],
      `<p>Family at home can reach you at any hour. Satellite rates apply.</p>
      <ul><li>Pemmory Dawn: <a href="tel:+442079460221">+44 20 7946 0221</a></li>
      <li>Pemmory Star: <a href="tel:+442079460222">+44 20 7946 0222</a></li></ul>`,
    ),
    11: list('Before my cruise', [13]),
    13: advert('Manage my booking', 'https://bookings.pemmory.example/my-booking'),
    // The home screen recognises this caption and opens the list only on board.
    12: list('During my cruise', [40, 37, 27, 22, 42]),
    40: list('My cruise', [21, 26, 41, 25, 48, 20], { hasTemplate: true }),
    21: service('findflight', 'My itinerary'),
    26: detail(
      'Welcome aboard',
      ['lobby-atrium.jpg'],
      'Your cruise card is your cabin key, your wallet and your pass at the gangway. The safety drill begins half an hour before we sail.',
    ),
    41: advert('Safety on board', 'https://files.example/pemmory/safety-on-board.pdf'),
    25: detail('Dining & bars', ['restaurant-deck.jpg']),
    48: detail(
      'Daily programme',
      ['music-lounge.jpg'],
      `<ul><li>07:30 Stretching on the sun deck</li><li>10:00 A talk on the next port</li><li>16:30 Afternoon tea</li>
      <li>21:30 Show in the Compass Lounge</li></ul>`,
    ),
    20: detail(
      'Deck plan',
      ['pool-sun-deck.jpg'],
      `<ul><li>Deck 7: pools, sun deck and bar</li><li>Deck 6: suites and spa</li><li>Deck 5: restaurants and Compass Lounge</li>
      <li>Deck 4: reception and shops</li><li>Decks 2 and 3: cabins</li><li>Deck 1: doctor and tender boats</li></ul>`,
    ),
    37: service('reservationnewfacility3', 'Shore excursions'),
    27: detail(
      'Shops & services',
      ['lobby-shops.jpg'],
      'The boutique and the photo shop on deck 4 open whenever we are at sea. Laundry handed in by nine is back the same evening.',
    ),
    22: service('lost', 'My balance'),
    42: service('employerstips', 'Rate our crew'),
    28: detail('Contact', ['reception.jpg'], 'Write to <a href="mailto:guests@pemmory.example">guests@pemmory.example</a> at any time.'),
    29: advert('Plan a new cruise', 'https://pemmory.example/cruises'),
  },
);
