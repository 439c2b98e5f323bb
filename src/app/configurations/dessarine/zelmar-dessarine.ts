/*
 * Builds the page tree of dessarine for three languages from one callback. The function t picks
 * the wording for the language at hand, and the result goes through pageTree as hotel data, root
 * page and pages by id. Most pages are common to the three trees; a flag for English switches the
 * few that differ, both where they are linked and where they are defined.
 */
import { advert, category, detail, inLanguages, list, map, pageTree, positionWithWeather, rooms, service, to } from '../shared/page-tree';

/**
 * Kept once because the contact text of each language embeds it. It is HTML, so the texts that
 * contain it must be rendered as markup for the link to work.
 */
const MAIL = '<a href="mailto:bonjour@dessarine.example">bonjour@dessarine.example</a>';

/**
 * The arguments of t must stand in the order of this language array: English, German, French.
 * Calling it with the codes themselves yields the current code, which is how the flag below is
 * found. Words that are the same everywhere, such as 'Spa' and 'Tennis', are written without t.
 */
export const dessarine = inLanguages(['en', 'de', 'fr'], (t) => {
  // The English tree checks guests in on the web, and has a room finder in place of the area map.
  const isEnglish = t('en', 'de', 'fr') === 'en';
  // Built ahead of the tree because German and French use it twice, as page 32 from the menu and
  // as page 27 from an extra tab; English has page 32 only. The French text puts a no-break space
  // before the colon, so the sign cannot slip to the start of a new line.
  const contact = detail(
    t('Contact', 'Kontakt', 'Contact'),
    ['reception.jpg'],
    t(
      `Reception is open day and night: dial 9, or write to ${MAIL}.`,
      `Die Rezeption ist Tag und Nacht für Sie da: Wählen Sie die 9 oder schreiben Sie an ${MAIL}.`,
      `La réception vous répond jour et nuit\u00a0: composez le 9 ou écrivez à ${MAIL}.`,
    ),
  );

  // Links and pages have to branch together. In English the third tile opens 53, the services
  // begin with 51 and 54, and the third place under Discover is 50, the room map. In the other two
  // those places hold 24, then 33 and 34, then 43, and the tab to 27 is added. The spread at the
  // end defines just the ids that the same branch links, so an id added to one side needs its page
  // there too. Those ids do not occur among the common pages, so the spread replaces nothing.
  return pageTree(
    {
      hotelId: 1,
      hotelName: 'Dessarine Resort',
      ...positionWithWeather(42.5652, 8.7603),
      booking: 'https://book.example/dessarine',
      bookingpropertycode: 'DESSARINER',
      calendarVisible: '1',
      whatsApp: '+33639980142',
    },
    {
      id: 18,
      photos: ['cove-red-rocks.jpg', 'pool-maquis.jpg', 'harbour-citadel.jpg', 'sunset-gulf.jpg'],
      tiles: [20, 19, isEnglish ? to(53, 'suite-gulf.jpg') : 24, 21, to(22, 'lobby-arches.jpg'), to(23, 'village-hilltop.jpg')],
      tabs: [to(26, '', 3), to(25, '', 4), ...(isEnglish ? [] : [to(27, 'contact.png', 5)])],
      menu: [to(26, '', 3), to(29, '', 4), to(30, 'share.png', 5), to(31, 'health.png', 6), to(32, 'contact.png', 7)],
    },
    {
      20: service('calendar', t('What’s on', 'Programm', 'Agenda')),
      19: detail(t('Eat & drink', 'Essen & Trinken', 'Tables & bars'), ['dish-langoustine.jpg']),
      21: detail('Spa', ['spa-myrtle.jpg']),
      22: list(t('Guest services', 'Service', 'Services'), [
        ...(isEnglish ? [to(51, 'reception-lobby.jpg'), 54] : [33, 34]),
        ...[35, 36, 37, 38, 39, 40],
      ]),
      35: service('amenity', t('Towels & pillows', 'Handtücher & Kissen', 'Serviettes & oreillers')),
      36: service('maintenance', t('Repairs', 'Haustechnik', 'Service technique')),
      37: service('cleaning', t('Room cleaning', 'Reinigung', 'Ménage')),
      38: service('transportation', t('Order a car', 'Fahrdienst', 'Voiture avec chauffeur')),
      39: service('wakeup', t('Wake-up call', 'Weckruf', 'Réveil')),
      40: service('laundry', t('Laundry', 'Wäscheservice', 'Blanchisserie')),
      23: list(t('Discover', 'Entdecken', 'Découvrir'), [41, 42, to(isEnglish ? 50 : 43, 'resort-above.jpg'), 44, 45, 46]),
      41: detail(
        t('Useful tips', 'Gut zu wissen', 'Bon à savoir'),
        ['coast-road.jpg'],
        t(
          'The little coast train stops behind the beach. Mountain roads are slow: allow an hour for thirty kilometres.',
          'Die kleine Küstenbahn hält gleich hinter dem Strand. In den Bergen brauchen Sie für dreißig Kilometer eine Stunde.',
          'Le petit train du littoral s’arrête derrière la plage. En montagne, comptez une heure pour trente kilomètres.',
        ),
      ),
      42: detail(
        t('Facilities', 'Ausstattung', 'Équipements'),
        ['pool-terraces.jpg'],
        t(
          'Two pools, one of them heated, a gym that never closes, and a library with a view of the citadel.',
          'Zwei Pools, einer davon beheizt, ein Fitnessraum rund um die Uhr und eine Bibliothek mit Blick auf die Zitadelle.',
          'Deux piscines, dont une chauffée, une salle de sport ouverte jour et nuit et une bibliothèque face à la citadelle.',
        ),
      ),
      44: detail(t('Water sports', 'Wassersport', 'Sports nautiques'), ['sailing-gulf.jpg']),
      45: detail(
        'Tennis',
        ['tennis-clay.jpg'],
        t(
          'Three clay courts, floodlit until ten. Rackets and balls wait at the club house.',
          'Drei Sandplätze mit Flutlicht bis 22 Uhr. Schläger und Bälle liegen im Clubhaus bereit.',
          'Trois courts en terre battue, éclairés jusqu’à 22\u00a0h. Raquettes et balles vous attendent au club-house.',
        ),
      ),
      46: detail(
        t('Shopping', 'Einkaufen', 'Boutiques'),
        ['town-lane.jpg'],
        t(
          'Our shop sells chestnut honey, linen and beachwear. The covered market in town is open every morning.',
          'Unsere Boutique führt Kastanienhonig, Leinen und Bademode. Die Markthalle im Ort öffnet jeden Vormittag.',
          'Notre boutique propose miel de châtaignier, lin et tenues de plage. Le marché couvert ouvre tous les matins.',
        ),
      ),
      25: service('offergeneral', t('Offers', 'Angebote', 'Offres')),
      26: service('booking', t('Book', 'Buchen', 'Réserver')),
      29: service('feedback', t('Your feedback', 'Ihre Meinung', 'Votre avis')),
      30: list(t('Follow us', 'Folgen Sie uns', 'Suivez-nous'), [
        to(47, 'terrace-friends.jpg'),
        to(48, 'sunset-citadel.jpg'),
        to(49, 'reef-grouper.jpg'),
      ]),
      47: advert(t('Our news', 'Neuigkeiten', 'Nos actualités'), 'https://friends.example/dessarine'),
      48: advert(t('Our photos', 'Unsere Fotos', 'Nos photos'), 'https://photos.example/dessarine'),
      49: advert(t('Our films', 'Unsere Videos', 'Nos vidéos'), 'https://films.example/dessarine'),
      31: detail(
        t('Health & safety', 'Gesundheit & Sicherheit', 'Santé & sécurité'),
        ['garden-maquis.jpg'],
        t(
          'A nurse is on duty from nine to six. The hills are dry in summer: please smoke only on the terraces.',
          'Unsere Sanitätsstation ist von 9 bis 18 Uhr besetzt. Wegen der Waldbrandgefahr rauchen Sie bitte nur auf den Terrassen.',
          'L’infirmerie est ouverte de 9\u00a0h à 18\u00a0h. Le maquis est sec en été\u00a0: merci de ne fumer que sur les terrasses.',
        ),
      ),
      32: contact,
      ...(isEnglish
        ? {
            53: advert('Check-in', 'https://checkin.example/arrive?property=dessarine'),
            51: advert('Fast check-in', 'https://checkin.example/fast?property=dessarine'),
            54: detail('In-room dining', ['breakfast-tray.jpg'], 'Dial 7 for breakfast from half past six, and hot dishes until midnight.'),
            50: map('Find your room', 'resort', [
              category('Rooms', 'room', [
                ...rooms({ first: 1001, last: 1020 }, 42.5658, 8.7591),
                ...rooms({ first: 2001, last: 2012 }, 42.5645, 8.7602),
                ...rooms({ first: 3001, last: 3022 }, 42.5641, 8.7586),
              ]),
            ]),
          }
        : {
            24: detail(t('Book a table', 'Tisch buchen', 'Réserver une table'), ['restaurant-gulf.jpg']),
            27: contact,
            33: service('checkin', t('Check in online', 'Online-Check-in', 'Check-in en ligne')),
            34: service('roomservice', t('Room service', 'Zimmerservice', 'Service en chambre')),
            43: map(t('The area', 'Umgebung', 'Les environs'), 'area', []),
          }),
    },
  );
});
