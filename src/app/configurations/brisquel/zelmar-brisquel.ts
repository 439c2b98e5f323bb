/*
 * Builds the Brisquel page tree in English and French. The two languages differ in structure as
 * well as in wording: each has a table of its own pages, and the pages they share are written once
 * with both texts. The callback given to inLanguages chooses the table, the tiles and some menu
 * and flow links by language, then adds the shared pages. A link needs its node in the same
 * language, so the choice of links and the choice of table must agree.
 */
import {
  advert,
  category,
  detail,
  inLanguages,
  list,
  map,
  pageTree,
  type Point,
  positionWithWeather,
  service,
  to,
} from '../shared/page-tree';

/**
 * Ready-made markup, put into the contact text of both languages.
 */
const MAIL = '<a href="mailto:accueil@brisquel.example">accueil@brisquel.example</a>';

/** Five rows of seven cottages, with ten rooms in each: "100–109" to "440–449". */
const cottages = Array.from({ length: 35 }, (_, i): Point => {
  // Ten room numbers per cottage: index 0 starts at 100, index 7 at 170, index 34 at 440.
  const first = 100 + 10 * i;
  // Every seventh cottage starts a new row 0.0004 degrees further north, and within a row the step
  // is 0.0009 degrees east. Index 34 is row 4, column 6: (475697 + 16) / 1e4 = 47.5713 and (-30752
  // + 54) / 1e4 = -3.0698. Adding whole numbers and dividing once keeps rounding errors from
  // building up.
  return [`${first}–${first + 9}`, (475_697 + 4 * Math.floor(i / 7)) / 1e4, (-30_752 + 9 * (i % 7)) / 1e4];
});

/**
 * Name and position only, without text or picture. The names are used unchanged in both languages.
 */
const restaurants: Point[] = [
  ['La Grande Marée', 47.5689, -3.0726],
  ['Le Vivier', 47.5682, -3.0741],
  ['Crêperie Maïwenn', 47.5692, -3.0749],
  ['La Table du Potager', 47.5694, -3.0703],
  ['Le Fournil', 47.5691, -3.0733],
  ['La Cabane à Huîtres', 47.5679, -3.0752],
  ['Le Grill des Dunes', 47.5681, -3.0711],
  ['Comptoir Iodé', 47.5686, -3.0718],
  ['Salon de thé Hortense', 47.5693, -3.0722],
  ['Bar du Phare', 47.5679, -3.0698],
  ['La Cidrerie', 47.5688, -3.0744],
  ['Bar de la Piscine', 47.5685, -3.0731],
  ['Glacier Le Goéland', 47.568, -3.0724],
];

/**
 * Pages that exist only in English: 135 to 140 are the home tiles, and 122 is the menu's
 * information list with its children. The order of the keys has no effect, since JavaScript sorts
 * whole-number keys; the order on screen comes from the arrays of links. A bare number is a link
 * without a picture, while to adds one.
 */
const english = {
  135: detail('Dining', ['dish-oysters.jpg']),
  136: detail('Bars', ['bar-cider.jpg']),
  137: detail('Spa', ['spa-seaweed.jpg']),
  138: detail('Leisure', ['sailing-regatta.jpg']),
  139: detail(
    'In the mood for…',
    ['cliff-heath.jpg'],
    '<p><b>Calm?</b> Walk the salt marsh at low tide.</p><p><b>Salt air?</b> The catamarans go out at ten and at three.</p><p><b>Company?</b> There is music at La Cidrerie from nine.</p>',
  ),
  140: detail('Guest services', ['lobby-granite.jpg'], 'Dial 9 for a wake-up call, laundry, luggage or a taxi, at any hour.'),
  122: list('Hotel information', [123, 124, 125, 126, 127, 128, to(130, 'garden-herbs.jpg')]),
  123: detail('Arrival & departure', ['room-cottage.jpg'], 'Your room is ready at three, and yours until noon on the day you leave.'),
  124: detail('Breakfast', ['breakfast-crepes.jpg'], 'At La Grande Marée from seven to half past ten, with crêpes made to order.'),
  125: detail('Pools', ['pool-heated.jpg'], 'Both pools hold sea water at 29 °C, and are open from eight to eight.'),
  126: detail('Beach & tides', ['beach-tide.jpg'], 'The sea goes out a long way and returns fast. Today’s tides are posted at the gate.'),
  127: detail('Parking & bikes', ['road-dunes.jpg'], 'Cars stay at the entrance, where you can charge them. Bicycles are free to borrow.'),
  128: detail('Dogs', ['meadow-walk.jpg'], 'Dogs are welcome in the cottages and on the terraces. We provide a basket and a bowl.'),
  130: advert('Health information', 'https://brisquel.example/health'),
};

/**
 * Pages that exist only in French. The tiles lead to 105, 113, 112 and 115, where 105 and 115 are
 * lists that open the others, and 59 is reached by a flow button. The ids must stay apart from
 * those of the shared pages, which are spread in later and would replace them.
 */
const french = {
  105: list('À votre service', [106, 107, 108, to(109, 'room-pillows.jpg'), 110, 111]),
  106: service('wakeup', 'Réveil'),
  107: service('pickmyluggage', 'Bagages'),
  108: service('laundry', 'Blanchisserie'),
  109: service('amenity', 'Serviettes & oreillers'),
  110: service('maintenance', 'Service technique'),
  111: service('transportation', 'Taxi & navette'),
  113: detail('Bien-être', ['spa-seaweed.jpg']),
  112: detail('Restaurants', ['dish-oysters.jpg']),
  115: list('Activités', [116, 117, 118, 119]),
  116: detail('Sports & voile', ['sailing-regatta.jpg']),
  117: detail('Excursions', ['boat-islands.jpg']),
  118: detail('Club enfants', ['kids-sand.jpg']),
  119: detail('Balades à vélo', ['road-dunes.jpg'], 'Vingt kilomètres de pistes entre dunes et marais. Les vélos vous sont prêtés.'),
  59: service('earlyco', 'Départ express'),
};

/**
 * Runs with t bound to one language, so whatever depends on the language has to be made inside the
 * callback. The cottages and restaurants do not, and are shared from outside.
 */
export const brisquel = inLanguages(['en', 'fr'], (t) => {
  // As t returns the text of the current language, passing the two codes as texts reveals which
  // one that is.
  const isEnglish = t('en', 'fr') === 'en';
  // Shortens the seven "Follow us" links, nodes 63 to 69. The site fills the first part of the
  // host name, and the rest of the address is the same for all.
  const follow = (en: string, fr: string, site: string) => advert(t(en, fr), `https://${site}.example/brisquel`);

  // Numbers given as the third argument of to stay the same when a language leaves a link out, so
  // gaps are normal: the flow buttons have 1, 3 and 4 in English, and 1 to 4 in French.
  return pageTree(
    { hotelId: 1, hotelName: 'Brisquel Hôtel & Thalasso', ...positionWithWeather(47.56903, -3.07254) },
    {
      id: 26,
      tiles: isEnglish ? [135, 136, 137, 138, 139, 140] : [to(105, 'lobby-granite.jpg'), 113, 112, to(115, 'sailing-regatta.jpg')],
      menu: [
        ...(isEnglish ? [to(122, 'information-circle-outline', 2)] : []),
        to(60, 'call-outline', 3),
        to(81, 'airplane-outline', 3),
        to(61, 'search-outline', 4),
        to(70, 'share-social-outline', 5),
        to(102, 'alert-outline', 8),
      ],
      flowButtons: [to(96, 'check-in.png', 1), ...(isEnglish ? [] : [to(59, '', 2)]), to(114, '', 3), to(31, 'map.png', 4)],
    },
    {
      ...(isEnglish ? english : french),
      60: detail(
        'Contact',
        ['reception.jpg'],
        t(`Dial 9 from your room, or write to ${MAIL}.`, `Composez le 9 depuis votre chambre ou écrivez à ${MAIL}.`),
      ),
      81: service('booking', t('Book your next stay', 'Réserver un séjour')),
      61: service('calendar', t('What’s on', 'Agenda')),
      70: list(t('Follow us', 'Suivez-nous'), [
        to(63, 'terrace-friends.jpg'),
        to(64, 'sunset-lighthouse.jpg'),
        to(65, 'sailing-race.jpg'),
        to(66, 'coffee-paper.jpg'),
        to(67, 'garden-hydrangea.jpg'),
        to(68, 'suite-review.jpg'),
        to(69, 'reception-team.jpg'),
      ]),
      63: follow('Our community', 'Notre communauté', 'friends'),
      64: follow('Our photos', 'Nos photos', 'photos'),
      65: follow('Our films', 'Nos vidéos', 'films'),
      66: follow('Latest news', 'Nos actualités', 'posts'),
      67: follow('Inspiration', 'Inspirations', 'boards'),
      68: follow('Guest reviews', 'Avis de nos hôtes', 'reviews'),
      69: follow('Work with us', 'Nous rejoindre', 'careers'),
      102: advert(t('Privacy & terms', 'Mentions légales'), 'https://brisquel.example/privacy'),
      96: advert(t('Web check-in', 'Pré-enregistrement'), 'https://wallet.example/check-in?property=BRISQUEL'),
      114: service('weather', t('Weather', 'Météo')),
      31: map(t('Resort map', 'Plan du domaine'), 'resort', [
        category(t('Find your room', 'Chambres'), 'room', cottages),
        category('Restaurants & bars', 'restaurant', restaurants),
      ]),
    },
  );
});
