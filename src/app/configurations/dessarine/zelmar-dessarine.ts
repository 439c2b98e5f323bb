import { advert, category, detail, list, map, pageTree, positionWithWeather, rooms, service, to } from '../shared/page-tree';

const MAIL = '<a href="mailto:bonjour@dessarine.example">bonjour@dessarine.example</a>';

const treeIn = (language: 'en' | 'de' | 'fr') => {
  const say = (en: string, de: string, fr: string) => ({ en, de, fr })[language];
  // The English tree checks guests in on the web, and has a room finder in place of the area map.
  const isEnglish = language === 'en';
  const contact = detail(
    say('Contact', 'Kontakt', 'Contact'),
    ['reception.jpg'],
    say(
      `Reception is open day and night: dial 9, or write to ${MAIL}.`,
      `Die Rezeption ist Tag und Nacht für Sie da: Wählen Sie die 9 oder schreiben Sie an ${MAIL}.`,
      `La réception vous répond jour et nuit : composez le 9 ou écrivez à ${MAIL}.`,
    ),
  );

  return pageTree(
    {
      hotelId: 1,
      hotelName: 'Dessarine Resort',
      ...positionWithWeather(42.5652, 8.7603),
      booking: 'https://book.example/dessarine',
      bookingpropertycode: 'DESSARINER',
      calendarVisible: '1',
      ...(isEnglish && { whatsApp: '+33639980142' }),
    },
    {
      id: 18,
      photos: ['cove-red-rocks.jpg', 'pool-maquis.jpg', 'harbour-citadel.jpg', 'sunset-gulf.jpg'],
      tiles: [20, 19, isEnglish ? to(53, 'suite-gulf.jpg') : 24, 21, to(22, 'lobby-arches.jpg'), to(23, 'village-hilltop.jpg')],
      tabs: [to(26, '', 3), to(25, '', 4), ...(isEnglish ? [] : [to(27, 'contact.png', 5)])],
      menu: [to(26, '', 3), to(29, '', 4), to(30, 'share.png', 5), to(31, 'health.png', 6), to(32, 'contact.png', 7)],
    },
    {
      20: service('calendar', say("What's on", 'Programm', 'Agenda')),
      19: detail(say('Eat & drink', 'Essen & Trinken', 'Tables & bars'), ['dish-langoustine.jpg']),
      21: detail('Spa', ['spa-myrtle.jpg']),
      22: list(say('Guest services', 'Service', 'Services'), [
        ...(isEnglish ? [to(51, 'reception-lobby.jpg'), 54] : [33, 34]),
        ...[35, 36, 37, 38, 39, 40],
      ]),
      35: service('amenity', say('Towels & pillows', 'Handtücher & Kissen', 'Serviettes & oreillers')),
      36: service('maintenance', say('Repairs', 'Haustechnik', 'Service technique')),
      37: service('cleaning', say('Room cleaning', 'Zimmerreinigung', 'Ménage')),
      38: service('transportation', say('Order a car', 'Fahrdienst', 'Voiture avec chauffeur')),
      39: service('wakeup', say('Wake-up call', 'Weckruf', 'Réveil')),
      40: service('laundry', say('Laundry', 'Wäscheservice', 'Blanchisserie')),
      23: list(say('Discover', 'Entdecken', 'Découvrir'), [41, 42, to(isEnglish ? 50 : 43, 'resort-above.jpg'), 44, 45, 46]),
      41: detail(
        say('Useful tips', 'Gut zu wissen', 'Bon à savoir'),
        ['coast-road.jpg'],
        say(
          'The little coast train stops behind the beach. Mountain roads are slow: allow an hour for thirty kilometres.',
          'Die kleine Küstenbahn hält gleich hinter dem Strand. In den Bergen brauchen Sie für dreißig Kilometer eine Stunde.',
          'Le petit train du littoral s’arrête derrière la plage. En montagne, comptez une heure pour trente kilomètres.',
        ),
      ),
      42: detail(
        say('Facilities', 'Ausstattung', 'Équipements'),
        ['pool-terraces.jpg'],
        say(
          'Two pools, one of them heated, a gym that never closes, and a library with a view of the citadel.',
          'Zwei Pools, einer davon beheizt, ein Fitnessraum rund um die Uhr und eine Bibliothek mit Blick auf die Zitadelle.',
          'Deux piscines, dont une chauffée, une salle de sport ouverte jour et nuit et une bibliothèque face à la citadelle.',
        ),
      ),
      44: detail(say('Water sports', 'Wassersport', 'Sports nautiques'), ['sailing-gulf.jpg']),
      45: detail(
        'Tennis',
        ['tennis-clay.jpg'],
        say(
          'Three clay courts, floodlit until ten. Rackets and balls wait at the club house.',
          'Drei Sandplätze mit Flutlicht bis 22 Uhr. Schläger und Bälle liegen im Clubhaus bereit.',
          'Trois courts en terre battue, éclairés jusqu’à 22 h. Raquettes et balles vous attendent au club-house.',
        ),
      ),
      46: detail(
        say('Shopping', 'Einkaufen', 'Boutiques'),
        ['town-lane.jpg'],
        say(
          'Our shop sells chestnut honey, linen and beachwear. The covered market in town is open every morning.',
          'Unsere Boutique führt Kastanienhonig, Leinen und Bademode. Die Markthalle im Ort öffnet jeden Vormittag.',
          'Notre boutique propose miel de châtaignier, lin et tenues de plage. Le marché couvert ouvre tous les matins.',
        ),
      ),
      25: service('offergeneral', say('Offers', 'Angebote', 'Offres')),
      26: service('booking', say('Book', 'Buchen', 'Réserver')),
      29: service('feedback', say('Your feedback', 'Ihre Meinung', 'Votre avis')),
      30: list(say('Follow us', 'Folgen Sie uns', 'Suivez-nous'), [
        to(47, 'terrace-friends.jpg'),
        to(48, 'sunset-citadel.jpg'),
        to(49, 'reef-grouper.jpg'),
      ]),
      47: advert(say('Our news', 'Neuigkeiten', 'Nos actualités'), 'https://friends.example/dessarine'),
      48: advert(say('Our photos', 'Unsere Fotos', 'Nos photos'), 'https://photos.example/dessarine'),
      49: advert(say('Our films', 'Unsere Videos', 'Nos vidéos'), 'https://films.example/dessarine'),
      31: detail(
        say('Health & safety', 'Gesundheit & Sicherheit', 'Santé & sécurité'),
        ['garden-maquis.jpg'],
        say(
          'A nurse is on duty from nine to six. The hills are dry in summer: please smoke only on the terraces.',
          'Unsere Sanitätsstation ist von 9 bis 18 Uhr besetzt. Wegen der Waldbrandgefahr rauchen Sie bitte nur auf den Terrassen.',
          'L’infirmerie est ouverte de 9 h à 18 h. Le maquis est sec en été : merci de ne fumer que sur les terrasses.',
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
            24: detail(say('Book a table', 'Tisch buchen', 'Réserver une table'), ['restaurant-gulf.jpg']),
            27: contact,
            33: service('checkin', say('Check in online', 'Online-Check-in', 'Enregistrement en ligne')),
            34: service('roomservice', say('Room service', 'Zimmerservice', 'Service en chambre')),
            43: map(say('The area', 'Umgebung', 'Les environs'), 'area', []),
          }),
    },
  );
};

export const dessarine = { en: treeIn('en'), de: treeIn('de'), fr: treeIn('fr') };
