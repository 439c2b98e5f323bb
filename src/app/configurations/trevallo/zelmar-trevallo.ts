/*
 * Builds trevallo's page tree through a callback that receives the translator t, so English and
 * Greek are written side by side and share one structure. Inside, pageTree takes the property's
 * fields, the root page and the nodes keyed by page id. The result reaches the app's settings as
 * zelmalConfig in the global record.
 */
import { detail, inLanguages, pageTree, service } from '../shared/page-tree';

/**
 * Each t call gives its texts in the order of the language list, English then Greek. An id in the
 * root's tiles has its page under the same key below: tile 6, for example, opens the calendar
 * service. The homepage record draws its dividing lines by tile position, 0 to 4, so adding or
 * removing a tile here means revising those lines too.
 */
export const trevallo = inLanguages(['en', 'gr'], (t) =>
  pageTree(
    { hotelId: 1, hotelName: t('Trevallo Festival', 'Φεστιβάλ Trevallo'), bookingLinkEnabled: '1', loyalty: '1' },
    { id: 3, tiles: [4, 5, 6, 7, 8, 9], hasPlainTiles: true },
    {
      4: detail(
        t('Partners', 'Συνεργάτες'),
        ['vineyard-rows.jpg'],
        t(
          'The festival is made possible by Anemira Ferries, the Kelvari winery and the town’s forty guest houses. Thank you!',
          'Το φεστιβάλ γίνεται χάρη στην Anemira Ferries, στο οινοποιείο Kelvari και στους σαράντα ξενώνες της πόλης. Ευχαριστούμε!',
        ),
      ),
      5: detail(
        t('Festival club', 'Λέσχη φίλων'),
        ['cocktail-lanterns.jpg'],
        t(
          'Show your member number at the gate and at the bars to collect points. A hundred points buy a concert ticket.',
          'Δείξτε τον αριθμό μέλους σας στην είσοδο και στα μπαρ για να μαζέψετε πόντους. Με εκατό πόντους κερδίζετε ένα εισιτήριο.',
        ),
      ),
      6: service('calendar', t('Programme', 'Πρόγραμμα')),
      7: detail(
        t('The town', 'Η πόλη'),
        ['harbour-town.jpg', 'windmills-dusk.jpg'],
        t(
          'All five stages lie between the old harbour and the windmills, no more than ten minutes apart on foot.',
          'Και οι πέντε σκηνές βρίσκονται ανάμεσα στο παλιό λιμάνι και τους ανεμόμυλους, το πολύ δέκα λεπτά με τα πόδια η μία από την άλλη.',
        ),
      ),
      8: detail(
        t('Useful tips', 'Χρήσιμα'),
        ['coast-road.jpg'],
        t(
          'Gates open at six. Free buses run until three in the morning. Bring a bottle for the fountains, and a jacket for the wind.',
          'Οι πόρτες ανοίγουν στις έξι. Δωρεάν λεωφορεία κυκλοφορούν έως τις τρεις το πρωί. Φέρτε παγούρι και μια ζακέτα για το μελτέμι.',
        ),
      ),
      9: detail(
        t('Photos', 'Φωτογραφίες'),
        ['music-night.jpg', 'sunset-stage.jpg', 'pier-lanterns.jpg', 'village-parade.jpg'],
        t(
          'Moments from last summer. New photos appear here every morning.',
          'Στιγμές από το περασμένο καλοκαίρι. Νέες φωτογραφίες κάθε πρωί.',
        ),
      ),
    },
  ),
);
