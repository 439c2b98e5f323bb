import { advert, detail, list, pageTree, service, to } from '../shared/page-tree';

const MAIL = '<a href="mailto:host@wendrel.example">host@wendrel.example</a>';

const treeIn = (language: 'en' | 'gr') => {
  const say = (en: string, gr: string) => ({ en, gr })[language];
  /** List pictures carry their captions, so each language has its own. */
  const item = (id: number, picture: string) => to(id, `${picture}-${language}.jpg`);

  return pageTree(
    { hotelId: 1, hotelName: 'Wendrel Casino Resort', bookingLinkEnabled: '1' },
    {
      id: 5,
      tiles: [6, 60, 8, 9, to(10, 'suite-gulf.jpg'), 59],
      tabs: [to(61, 'loyalty.png', 4)],
      menu: [to(62, 'share-social-outline', 1), to(63, 'calendar-outline', 2), to(64, 'call-outline', 3)],
    },
    {
      6: detail(say('Food & drink', 'Φαγητό & ποτό'), ['dish-lobster.jpg']),
      60: detail(
        say('Casino', 'Καζίνο'),
        ['cocktail-night.jpg'],
        say(
          'Roulette, blackjack and poker from eight in the evening until dawn. Guests must be 21 and bring a passport or identity card.',
          'Ρουλέτα, μπλακτζάκ και πόκερ από τις οκτώ το βράδυ έως το ξημέρωμα. Είσοδος από 21 ετών, με ταυτότητα ή διαβατήριο.',
        ),
      ),
      8: detail(
        say('Events & meetings', 'Εκδηλώσεις & συνέδρια'),
        ['lobby-hall.jpg'],
        say(
          `Six rooms with daylight for ten to six hundred guests, and a lawn by the sea for weddings. Write to ${MAIL}.`,
          `Έξι αίθουσες με φυσικό φως για δέκα έως εξακόσια άτομα και κήπος δίπλα στη θάλασσα για γάμους. Γράψτε μας στο ${MAIL}.`,
        ),
      ),
      9: detail(
        say('Full moon gala', 'Γκαλά πανσελήνου'),
        ['pier-lanterns.jpg'],
        say(
          'At every full moon we lay one long table on the pier: five courses, a jazz trio, and fireworks at midnight.',
          'Κάθε πανσέληνο στρώνουμε ένα μεγάλο τραπέζι στην προβλήτα: πέντε πιάτα, τζαζ τρίο και πυροτεχνήματα τα μεσάνυχτα.',
        ),
      ),
      10: list(say('Guest services', 'Υπηρεσίες'), [item(12, 'towels'), item(16, 'sunrise')]),
      12: service('amenity', say('Towels & pillows', 'Πετσέτες & μαξιλάρια')),
      16: service('wakeup', say('Wake-up call', 'Αφύπνιση')),
      59: detail(
        say('Shops', 'Καταστήματα'),
        ['town-arcade.jpg'],
        say(
          'A jeweller, a delicatessen and two fashion shops line the arcade. All are open from ten until midnight.',
          'Στη στοά θα βρείτε κοσμηματοπωλείο, ντελικατέσεν και δύο μπουτίκ, ανοιχτά από τις δέκα έως τα μεσάνυχτα.',
        ),
      ),
      61: detail(
        say('Club', 'Λέσχη'),
        ['pool-night.jpg'],
        say(
          'Wendrel Club members earn points at the tables, in the restaurants and on every night’s stay. Join at the casino desk.',
          'Τα μέλη της λέσχης κερδίζουν πόντους στα τραπέζια, στα εστιατόρια και σε κάθε διαμονή. Εγγραφές στην υποδοχή του καζίνο.',
        ),
      ),
      62: list(say('Follow us', 'Ακολουθήστε μας'), [
        item(68, 'sunset'),
        item(69, 'coffee'),
        item(70, 'terrace'),
        item(71, 'sailing'),
        item(72, 'reception'),
      ]),
      68: advert(say('Our photos', 'Φωτογραφίες'), 'https://photos.example/wendrel'),
      69: advert(say('Latest news', 'Τελευταία νέα'), 'https://posts.example/wendrel'),
      70: advert(say('Our community', 'Η παρέα μας'), 'https://friends.example/wendrel'),
      71: advert(say('Our films', 'Βίντεο'), 'https://films.example/wendrel'),
      72: advert(say('Work with us', 'Θέσεις εργασίας'), 'https://careers.example/wendrel'),
      63: service('calendar', say("What's on", 'Πρόγραμμα')),
      64: detail(
        say('Contact', 'Επικοινωνία'),
        ['reception.jpg'],
        say(`We answer day and night: dial 0, or write to ${MAIL}.`, `Είμαστε δίπλα σας όλο το 24ωρο: καλέστε το 0 ή γράψτε στο ${MAIL}.`),
      ),
    },
  );
};

export const wendrel = { en: treeIn('en'), gr: treeIn('gr') };
