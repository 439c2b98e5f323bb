import { detail, inLanguages, list, map, pageTree, places, positionWithWeather, service, to } from '../shared/page-tree';
import { menuNodes, menus, servicesIn } from './zelmar-nurbain';

const ids = { booking: 71, contact: 8, feedback: 4, offers: 31, events: 74, social: 78, safety: 90 };

const region = [
  places('Sightseeing', [
    ['The Marble Theatre', 42.1471, 24.7512, 'Roman seats, still used on summer nights.', 'town-theatre.jpg'],
    ['Clock Hill', 42.1448, 24.7461, 'Ten minutes of steps for the best view of the roofs.', 'hill-clock.jpg'],
    ['The Wool Gate', 42.1502, 24.7538, 'The last of the town’s five gates.', 'town-gate.jpg'],
    ['Tanners’ Bridge', 42.1541, 24.7449, 'A covered bridge lined with stalls.', 'city-bridge.jpg'],
    ['Falcon Fortress', 41.9874, 24.8702, 'A keep and a chapel on a spur above the gorge.', 'cliff-fortress.jpg'],
    ['Walnut Monastery', 41.9461, 24.8521, 'Frescoes, and a courtyard with a tree as old as they are.', 'church-walnut.jpg'],
  ]),
  places('Culture', [
    ['The Blue House', 42.1496, 24.7524, 'A merchant’s home with carved ceilings.', 'facade-blue.jpg'],
    ['Mosaic Hall', 42.1441, 24.7529, 'Walk on glass above a floor of stone birds.', 'lobby-mosaic.jpg'],
    ['Icon Gallery', 42.1479, 24.7502, 'Four centuries of icons from the mountain villages.', 'church-icons.jpg'],
    ['Museum of the Rose', 42.1512, 24.7471, 'Copper stills, and a room to try the oils.', 'flower-roses.jpg'],
    ['The Old Pharmacy', 42.1484, 24.7541, 'Every jar is where it stood in 1890.', 'town-pharmacy.jpg'],
    ['Tobacco Warehouse', 42.1372, 24.7468, 'Young painters on four floors.', 'facade-warehouse.jpg'],
    ['Garden Opera', 42.1398, 24.7412, 'Opera and ballet outdoors, from June to September.', 'garden-opera.jpg'],
    ['Weavers’ House', 42.1507, 24.7556, 'Watch a rug grow, or try the loom yourself.', 'village-weavers.jpg'],
    ['The Steam Baths Gallery', 42.1521, 24.7493, 'Modern art under the domes of an old bathhouse.', 'hammam-domes.jpg'],
  ]),
  places('Entertainment', [
    ['Lantern Quarter', 42.1499, 24.7482, 'Bars and small stages in a tangle of lanes.', 'cocktail-lanterns.jpg'],
    ['Singing Fountains', 42.1409, 24.7451, 'Water, light and music at nine on weekends.', 'garden-fountains.jpg'],
    ['Willow Water Park', 42.1421, 24.7012, 'Slides, a lazy river and plenty of shade.', 'water-slides.jpg'],
    ['The Cellar Club', 42.1462, 24.7488, 'Live jazz from Wednesday to Saturday.', 'music-cellar.jpg'],
    ['Red Slope Winery', 42.0512, 24.6544, 'A tour of the cellars, and lunch among the vines.', 'vineyard-slope.jpg'],
  ]),
  places('Shopping', [
    ['Linden Street', 42.1455, 24.7491, 'A mile of shops and cafés, without a car.', 'city-linden.jpg'],
    ['Craftsmen’s Lane', 42.1489, 24.7549, 'Potters, coppersmiths and woodcarvers at work.', 'town-crafts.jpg'],
    ['Thursday Market', 42.1432, 24.7602, 'Peppers, white cheese and honey from the valley.', 'fruit-stalls.jpg'],
  ]),
];

export const gardens = inLanguages(['en', 'bg'], (t) => {
  const services = servicesIn(t);
  return pageTree(
    {
      hotelId: 2,
      hotelName: 'Nurbain Gardens',
      ...positionWithWeather(42.1552, 24.7418),
      booking: 'https://book.example/nurbain-gardens/',
      bookingpropertycode: 'NURBGAR',
      loyalty: '1',
      calendarVisible: '1',
    },
    {
      id: 6,
      tiles: [
        32,
        to(60, 'dish-peppers.jpg'),
        to(61, 'cocktail-club.jpg'),
        to(33, 'lobby-marble.jpg'),
        to(41, 'town-old.jpg'),
        to(54, 'meadow-valley.jpg'),
      ],
      ...menus(ids),
    },
    {
      32: detail(
        t('Your stay', 'Вашият престой'),
        ['suite-park.jpg'],
        t(
          'Breakfast is served in the winter garden from 7:00 to 11:00. The old town is ten minutes away on foot, across the river. Check-out is at noon.',
          'Закуската се сервира в зимната градина от 7:00 до 11:00 ч. Старият град е на десет минути пеша, отвъд реката. Стаите се освобождават до 12:00 ч.',
        ),
      ),
      60: list(t('Spa & dining', 'Спа и ресторанти'), [62, 63, 64, 65, 66]),
      62: detail(t('Spa', 'Спа'), ['spa-lavender.jpg']),
      63: detail(t('Restaurants', 'Ресторанти'), ['restaurant-garden.jpg']),
      64: detail(t('Bar', 'Бар'), ['bar-piano.jpg']),
      65: detail(
        t('Afternoon tea', 'Следобеден чай'),
        ['cafe-conservatory.jpg'],
        t(
          'Mountain tea and warm pastries in the winter garden, daily from 15:00 to 18:00. Dial 3 to reserve a table.',
          'Планински чай и топли сладкиши в зимната градина, всеки ден от 15:00 до 18:00 ч. За резервация наберете 3.',
        ),
      ),
      66: detail(
        t('Private dinners', 'Частни вечери'),
        ['flower-pavilion.jpg'],
        t(
          'The rose pavilion seats two to twelve, with a menu agreed with our chef. Dial 3 at least a day ahead.',
          'Павилионът сред розите побира от двама до дванадесет гости, с меню по Ваш избор. Наберете 3 поне ден по-рано.',
        ),
      ),
      61: list('Players’ Club', [67, 68, 69, to(72, 'drink-gold.jpg')]),
      67: detail(
        t('The casino', 'Казиното'),
        ['lobby-casino.jpg'],
        t(
          'Eighteen tables and a quiet poker room, open around the clock to guests of 18 and over. Please bring your identity card or passport.',
          'Осемнадесет маси и тиха покер зала, отворени денонощно за гости, навършили 18 години. Моля, носете лична карта или паспорт.',
        ),
      ),
      68: detail(
        t('Membership', 'Членство'),
        ['suite-members.jpg'],
        t(
          'Join at the casino desk, free of charge. Every game earns points towards dinners, treatments and nights at both our hotels.',
          'Запишете се безплатно на рецепцията на казиното. Всяка игра носи точки за вечери, процедури и нощувки в двата ни хотела.',
        ),
      ),
      69: detail(
        t('Tournaments', 'Турнири'),
        ['evening-tournament.jpg'],
        t(
          'Poker on Thursdays at 20:00, and blackjack on the first Saturday of the month. Register up to an hour before the start.',
          'Покер всеки четвъртък от 20:00 ч. и блекджек в първата събота от месеца. Записване до един час преди началото.',
        ),
      ),
      72: service('Casino Points', t('My points', 'Моите точки')),
      33: list(t('Guest services', 'Услуги'), [34, 35, 37, 38, 39, 40]),
      34: services.checkIn,
      35: services.roomService,
      37: services.repairs,
      38: services.cleaning,
      39: services.wakeUp,
      40: services.laundry,
      41: list(t('Explore', 'Открийте града'), [to(42, 'city-roofs.jpg')]),
      42: map(t('Map of the region', 'Карта на региона'), 'area', region),
      54: list(t('Useful', 'Полезно'), [36, 45]),
      36: service('amenity', t('Towels & pillows', 'Кърпи и възглавници')),
      45: services.weather,
      ...menuNodes(t, 'gardens', ids, [79, 80]),
    },
  );
});
