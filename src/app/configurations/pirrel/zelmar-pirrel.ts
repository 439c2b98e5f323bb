/*
 * Builds the Pirrel page tree twice, once in English and once in Greek, from one set of bilingual
 * records. The sights stand in four arrays, which SIGHTS ties to a page id, a title and an icon.
 * inLanguage picks one text from each pair, turns the sights into points, and feeds the same
 * points to the list pages and to the map categories, while the gallery reads the image names
 * straight from the arrays. A sight added to one of the arrays therefore reaches its list, the map
 * and the gallery together.
 */
import { category, detail, gallery, list, map, pageTree, type Point, positionWithWeather, service, to } from '../shared/page-tree';

/**
 * The order carries the meaning: English sits at 0 and Greek at 1, the two indexes inLanguage
 * accepts. The tuple has a fixed length, so a text with one language left out does not compile.
 */
type Words = readonly [en: string, gr: string];

/** A sight, with its name and its text in both languages. */
type Sight = readonly [name: Words, latitude: number, longitude: number, image: string, text: Words];

/**
 * Here the image comes before the text, while a Point takes the text first; inLanguage swaps the
 * two. The order of the array is kept in the points of page 11, in the map category and in the
 * gallery.
 */
const monuments: readonly Sight[] = [
  [
    ['Castle of Pirrel', 'Κάστρο του Πιρέλ'],
    39.286412,
    20.397841,
    'town-castle.jpg',
    [
      'Built against pirates in 1571. Climb at dusk, when the whole bay turns copper.',
      'Χτίστηκε το 1571 για προστασία από τους πειρατές. Ανεβείτε το σούρουπο, όταν ο κόλπος γίνεται χάλκινος.',
    ],
  ],
  [
    ['The old windmills', 'Οι παλιοί ανεμόμυλοι'],
    39.298153,
    20.372664,
    'windmills.jpg',
    [
      'Three of the seven still turn. The miller grinds on Saturdays.',
      'Τρεις από τους επτά γυρίζουν ακόμη. Ο μυλωνάς αλέθει κάθε Σάββατο.',
    ],
  ],
  [
    ['Monastery of Velania', 'Μονή Βελανιάς'],
    39.331872,
    20.451209,
    'garden-monastery.jpg',
    [
      'Frescoes of the 16th century under a great oak. Please cover shoulders and knees.',
      'Τοιχογραφίες του 16ου αιώνα κάτω από μια μεγάλη βελανιδιά. Απαιτείται σεμνή ενδυμασία.',
    ],
  ],
];

/**
 * The first image, village-anthira.jpg, is named again for the link to page 12, so a renamed file
 * has to change in both places.
 */
const villages: readonly Sight[] = [
  [
    ['Anthira', 'Ανθήρα'],
    39.301246,
    20.381573,
    'village-anthira.jpg',
    ['Balconies full of flowers, and coffee under the plane tree.', 'Μπαλκόνια γεμάτα λουλούδια και καφές κάτω από τον πλάτανο.'],
  ],
  [
    ['Kerasona', 'Κερασώνα'],
    39.318734,
    20.358422,
    'meadow-kerasona.jpg',
    ['The cherry village holds its feast on the first Sunday of June.', 'Το χωριό των κερασιών γιορτάζει την πρώτη Κυριακή του Ιουνίου.'],
  ],
  [
    ['Psarelia', 'Ψαρέλια'],
    39.243518,
    20.479631,
    'pier-psarelia.jpg',
    [
      'Twenty boats and two tavernas. Lunch is whatever came in at dawn.',
      'Είκοσι βάρκες και δύο ταβέρνες. Το μεσημέρι τρώτε ό,τι ψάρεψαν το χάραμα.',
    ],
  ],
  [
    ['Ano Petrava', 'Άνω Πετράβα'],
    39.384127,
    20.503318,
    'hills-petrava.jpg',
    [
      'A village of stone houses at 700 metres, known for its cheese pies and cool nights.',
      'Πετρόχτιστο χωριό στα 700 μέτρα, γνωστό για τις τυρόπιτες και τις δροσερές νύχτες του.',
    ],
  ],
];

/**
 * The image beach-long.jpg also serves the link to page 13 and the photos of the home page.
 */
const beaches: readonly Sight[] = [
  [
    ['Smugglers’ cove', 'Όρμος των Λαθρεμπόρων'],
    39.279864,
    20.352317,
    'cove-smugglers.jpg',
    [
      'Deep green water, reached on foot or by boat. Bring your own shade.',
      'Βαθιά πράσινα νερά, προσβάσιμα με τα πόδια ή με βάρκα. Φέρτε την ομπρέλα σας.',
    ],
  ],
  [
    ['Town beach', 'Παραλία της πόλης'],
    39.283512,
    20.398674,
    'beach-town.jpg',
    ['Shallow and calm, a few steps from the promenade.', 'Ρηχά και ήρεμα νερά, λίγα βήματα από τον πεζόδρομο.'],
  ],
  [
    ['Long Sand', 'Μακριά Άμμος'],
    39.283915,
    20.386248,
    'beach-long.jpg',
    [
      'Two kilometres of sand, with sunbeds at one end and nobody at the other.',
      'Δύο χιλιόμετρα άμμου, με ξαπλώστρες στη μία άκρη και ησυχία στην άλλη.',
    ],
  ],
];

/**
 * Latitude comes before longitude. Both are plain numbers, so a swapped pair would still compile
 * and put the marker elsewhere.
 */
const walks: readonly Sight[] = [
  [
    ['Nerovia gorge', 'Φαράγγι Νεροβιάς'],
    39.326541,
    20.612874,
    'cliff-gorge.jpg',
    [
      'Three hours through cold springs. Wear shoes that may get wet.',
      'Τρεις ώρες μέσα από κρύες πηγές. Φορέστε παπούτσια που μπορούν να βραχούν.',
    ],
  ],
  [
    ['Heron marsh', 'Βάλτος των Ερωδιών'],
    39.248362,
    20.492715,
    'meadow-marsh.jpg',
    [
      'A boardwalk among reeds. The birds are liveliest before nine.',
      'Ξύλινος διάδρομος μέσα στις καλαμιές. Τα πουλιά φαίνονται καλύτερα πριν από τις εννέα.',
    ],
  ],
  [
    ['Vineyard trail', 'Μονοπάτι των αμπελιών'],
    39.312483,
    20.436592,
    'vineyard-trail.jpg',
    ['Six easy kilometres, with two wineries on the way.', 'Έξι εύκολα χιλιόμετρα, με δύο οινοποιεία στη διαδρομή.'],
  ],
  [
    ['Olive path', 'Μονοπάτι της ελιάς'],
    39.290127,
    20.405836,
    'olive-path.jpg',
    ['Starts behind the school and stays in the shade for an hour.', 'Ξεκινά πίσω από το σχολείο και μένει στη σκιά για μία ώρα.'],
  ],
  [
    ['Lighthouse road', 'Δρόμος του φάρου'],
    39.27412,
    20.44873,
    'coast-road.jpg',
    [
      'The coast road to the cape is closed to cars on Sundays.',
      'Ο παραλιακός δρόμος προς το ακρωτήρι κλείνει για τα αυτοκίνητα τις Κυριακές.',
    ],
  ],
];

/**
 * The ids are page ids: the links on pages 5 and 6 repeat them by hand, 11 and 12 under culture,
 * 13 and 14 under nature, so a changed id must change there too.
 */
const SIGHTS = [
  { id: 11, title: ['MONUMENTS', 'ΜΝΗΜΕΙΑ'], icon: 'building', sights: monuments },
  { id: 12, title: ['VILLAGES', 'ΧΩΡΙΑ'], icon: 'home', sights: villages },
  { id: 13, title: ['BEACHES', 'ΠΑΡΑΛΙΕΣ'], icon: 'beach', sights: beaches },
  { id: 14, title: ['WALKS', 'ΠΕΖΟΠΟΡΙΕΣ'], icon: 'nature', sights: walks },
] as const;

/**
 * These follow the images of the sights in the gallery: 3 + 4 + 3 + 5 sights give 15 photos, and
 * these make 20. Nothing removes duplicates, so a file that a sight already uses would appear
 * twice.
 */
const MORE_PHOTOS = ['sunset-bay.jpg', 'sailing.jpg', 'terrace-evening.jpg', 'dish-fish.jpg', 'reef.jpg'];

/** The document in the language at that position of `Words`. */
const inLanguage = (language: 0 | 1) => {
  // Taking the pair as rest parameters makes the compiler insist on exactly two texts: say('MAP',
  // 'ΧΑΡΤΗΣ') gives MAP for 0 and ΧΑΡΤΗΣ for 1.
  const say = (...words: Words) => words[language];
  // Computed once per language, because both the list pages and the map need the result. The
  // castle in English becomes its English name, 39.286412, 20.397841, the English text,
  // town-castle.jpg and the marker building.png, the last made from the icon of its group.
  const groups = SIGHTS.map(({ id, title, icon, sights }) => ({
    id,
    icon,
    title: title[language],
    points: sights.map(([name, latitude, longitude, image, text]): Point => [
      name[language],
      latitude,
      longitude,
      text[language],
      image,
      { point: `${icon}.png` },
    ]),
  }));

  // The ids in the links must be keys of the last argument, where the pages stand. The spread adds
  // pages 11 to 14 after 5 and 6, so a group given the id 5 would replace the culture page without
  // an error.
  return pageTree(
    { hotelId: 1, hotelName: 'Pirrel', ...positionWithWeather(39.284912, 20.400853), bookingLinkEnabled: '1', loyalty: '1' },
    {
      id: 3,
      tiles: [to(5, 'windmills.jpg'), to(6, 'cove.jpg'), 21, to(4, 'island-from-above.jpg'), 9, to(22, 'sunset-photos.jpg')],
      photos: ['harbour-noon.jpg', 'beach-long.jpg', 'vineyard-trail.jpg', 'sailing.jpg'],
    },
    {
      5: list(say('CULTURE', 'ΠΟΛΙΤΙΣΜΟΣ'), [to(11, 'town-castle.jpg'), to(12, 'village-anthira.jpg')]),
      6: list(say('NATURE', 'ΦΥΣΗ'), [to(13, 'beach-long.jpg'), to(14, 'olive-path.jpg')]),
      ...Object.fromEntries(groups.map(({ id, title, points }) => [id, list(title, [], { points })])),
      21: detail(
        say('HOTELS', 'ΞΕΝΟΔΟΧΕΙΑ'),
        ['pool-hotel.jpg'],
        say(
          'Forty-two family hotels make up the Pirrel association. Our desk at the harbour finds you a room, daily from 09:00 to 21:00.',
          'Σαράντα δύο οικογενειακά ξενοδοχεία αποτελούν την Ένωση του Πιρέλ. Το γραφείο μας στο λιμάνι σάς βρίσκει δωμάτιο, καθημερινά από τις 09:00 έως τις 21:00.',
        ),
      ),
      4: map(
        say('MAP', 'ΧΑΡΤΗΣ'),
        'area',
        groups.map(({ title, icon, points }) => category(title, icon, points)),
      ),
      9: service('weather', say('WEATHER', 'ΚΑΙΡΟΣ')),
      22: gallery(say('PHOTOS', 'ΦΩΤΟΓΡΑΦΙΕΣ'), [...SIGHTS.flatMap(({ sights }) => sights.map(([, , , image]) => image)), ...MORE_PHOTOS]),
    },
  );
};

/**
 * Both trees are built as soon as the module is loaded, and share no language state.
 */
export const pirrel = { en: inLanguage(0), gr: inLanguage(1) };
