/*
 * Builds the resort's page tree in English and Greek. The root, page 5, names by id the pages that
 * its tiles, tabs and menu open, and the lists 10 and 62 lead on to further pages of the same
 * record. A new page therefore takes two edits: an entry under its own id, and that id in the root
 * or in a list. Texts pass through t, which is handed the English wording first and the Greek
 * second.
 */
import { advert, detail, inLanguages, list, pageTree, service, to } from '../shared/page-tree';

/**
 * Link markup for the texts of pages 8 and 64 in both languages. The address stands in it twice,
 * as target and as visible text, and both must change together.
 */
const MAIL = '<a href="mailto:host@wendrel.example">host@wendrel.example</a>';

/**
 * Calls of t keep the order of this array, so swapping the codes here would mean swapping the
 * arguments everywhere. The helper item puts the language into the file name: item(12, 'towels')
 * links page 12 with 'towels-en.jpg' or 'towels-gr.jpg'. A new list picture therefore needs two
 * files.
 */
export const wendrel = inLanguages(['en', 'gr'], (t) => {
  /** List pictures carry their captions, so each language has its own. */
  const item = (id: number, picture: string) => to(id, `${picture}-${t('en', 'gr')}.jpg`);

  // The order of the tiles comes from the tiles array, since JavaScript lists whole-number keys in
  // ascending order however they are written: page 60 is the second tile but a late key. Tiles
  // given as plain ids are detail pages with a picture in their own entry. Page 10 is a list
  // without one, so its tile names 'suite-gulf.jpg' itself.
  return pageTree(
    { hotelId: 1, hotelName: 'Wendrel Casino Resort', bookingLinkEnabled: '1' },
    {
      id: 5,
      tiles: [6, 60, 8, 9, to(10, 'suite-gulf.jpg'), 59],
      tabs: [to(61, 'loyalty.png', 4)],
      menu: [to(62, 'share-social-outline', 1), to(63, 'calendar-outline', 2), to(64, 'call-outline', 3)],
    },
    {
      6: detail(t('Food & drink', 'Φαγητό & ποτό'), ['dish-lobster.jpg']),
      60: detail(
        t('Casino', 'Καζίνο'),
        ['cocktail-night.jpg'],
        t(
          'Roulette, blackjack and poker from eight in the evening until dawn. Guests must be 21 and bring a passport or identity card.',
          'Ρουλέτα, μπλακτζάκ και πόκερ από τις οκτώ το βράδυ έως το ξημέρωμα. Είσοδος από 21 ετών, με ταυτότητα ή διαβατήριο.',
        ),
      ),
      8: detail(
        t('Events & meetings', 'Εκδηλώσεις & συνέδρια'),
        ['lobby-hall.jpg'],
        t(
          `Six rooms with daylight for ten to six hundred guests, and a lawn by the sea for weddings. Write to ${MAIL}.`,
          `Έξι αίθουσες με φυσικό φως για δέκα έως εξακόσια άτομα και κήπος δίπλα στη θάλασσα για γάμους. Γράψτε μας στο ${MAIL}.`,
        ),
      ),
      9: detail(
        t('Full moon gala', 'Γκαλά πανσελήνου'),
        ['pier-lanterns.jpg'],
        t(
          'At every full moon we lay one long table on the pier: five courses, a jazz trio, and fireworks at midnight.',
          'Κάθε πανσέληνο στρώνουμε ένα μεγάλο τραπέζι στην προβλήτα: πέντε πιάτα, τζαζ τρίο και πυροτεχνήματα τα μεσάνυχτα.',
        ),
      ),
      10: list(t('Guest services', 'Υπηρεσίες'), [item(12, 'towels'), item(16, 'sunrise')]),
      12: service('amenity', t('Towels & pillows', 'Πετσέτες & μαξιλάρια')),
      16: service('wakeup', t('Wake-up call', 'Αφύπνιση')),
      59: detail(
        t('Shops', 'Καταστήματα'),
        ['town-arcade.jpg'],
        t(
          'A jeweller, a delicatessen and two fashion shops line the arcade. All are open from ten until midnight.',
          'Στη στοά θα βρείτε κοσμηματοπωλείο, ντελικατέσεν και δύο μπουτίκ, ανοιχτά από τις δέκα έως τα μεσάνυχτα.',
        ),
      ),
      61: detail(
        t('Club', 'Λέσχη'),
        ['pool-night.jpg'],
        t(
          'Wendrel Club members earn points at the tables, in the restaurants and on every night’s stay. Join at the casino desk.',
          'Τα μέλη της λέσχης κερδίζουν πόντους στα τραπέζια, στα εστιατόρια και σε κάθε διαμονή. Εγγραφές στην υποδοχή του καζίνο.',
        ),
      ),
      62: list(t('Follow us', 'Βρείτε μας'), [
        item(68, 'sunset'),
        item(69, 'coffee'),
        item(70, 'terrace'),
        item(71, 'sailing'),
        item(72, 'reception'),
      ]),
      68: advert(t('Our photos', 'Φωτογραφίες'), 'https://photos.example/wendrel'),
      69: advert(t('Latest news', 'Τελευταία νέα'), 'https://posts.example/wendrel'),
      70: advert(t('Our community', 'Η παρέα μας'), 'https://friends.example/wendrel'),
      71: advert(t('Our films', 'Βίντεο'), 'https://films.example/wendrel'),
      72: advert(t('Work with us', 'Θέσεις εργασίας'), 'https://careers.example/wendrel'),
      63: service('calendar', t('What’s on', 'Πρόγραμμα')),
      64: detail(
        t('Contact', 'Επικοινωνία'),
        ['reception.jpg'],
        t(`We answer day and night: dial 0, or write to ${MAIL}.`, `Είμαστε δίπλα σας όλο το 24ωρο: καλέστε το 0 ή γράψτε στο ${MAIL}.`),
      ),
    },
  );
});
