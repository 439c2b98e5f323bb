/*
 * Builds the page tree of property 1 in English and Bulgarian. The callback makes the service
 * pages and the sights map first, then hands them to `pageTree` along with the property's data,
 * the start page and a table of nodes keyed by id. Pages refer to each other by these ids: the
 * start page leads to lists, and the lists lead to details, services and the map. The menus and
 * their nodes come from helpers shared through `zelmar-nurbain`, which get the same `ids` so that
 * both sides agree.
 */
import { advert, category, detail, inLanguages, list, map, pageTree, positionWithWeather, service, to } from '../shared/page-tree';
import { menuNodes, menus, servicesIn } from './zelmar-nurbain';

/**
 * Node ids of the pages behind the menus. Both `menus` and `menuNodes` receive this object, so a
 * number changed here changes for both at once. Choose numbers that aren't keys of the node table
 * below: 24, for instance, already belongs to "Around us".
 */
const ids = { booking: 70, contact: 7, feedback: 1, offers: 30, events: 73, social: 75, safety: 89 };

/**
 * `t` takes the English text first and the Bulgarian second, in the order of the language list.
 * Swapped texts would still compile, as both are plain strings. Whatever holds text has to be
 * built inside this callback, because `t` exists only here.
 */
export const beach = inLanguages(['en', 'bg'], (t) => {
  // Ready-made service nodes with their texts in the language of `t`. The table below gives them
  // their ids; only the car service, 20, is built on the spot.
  const services = servicesIn(t);
  // Thirteen places in four categories, shown as node 25. A place is a tuple of name, latitude,
  // longitude, description and picture, so position alone gives a value its meaning. The compiler
  // can't notice swapped coordinates: the fort at 43.3482, 28.0641 would move from the Black Sea
  // coast to Arabia. A category's code recurs in the name of its pin, as `historic` does in
  // point_historic.png.
  const sights = map(t('Sights', 'Какво да видите'), 'area', [
    category(
      t('Historic landmarks', 'Исторически места'),
      'historic',
      [
        [
          t('The Amber Fort', 'Кехлибарената крепост'),
          43.3482,
          28.0641,
          t('Walls from the sixth century, high above the sea.', 'Стени от шести век високо над морето.'),
          'cliff-fort.jpg',
        ],
        [
          t('Merchants’ Baths', 'Баните на търговците'),
          43.2041,
          27.9182,
          t('Roman baths with their mosaic floors.', 'Римски терми със запазени мозайки.'),
          'hammam-ruins.jpg',
        ],
        [
          t('The Summer Palace', 'Летният дворец'),
          43.2271,
          27.9902,
          t('A small palace in a large rose garden.', 'Малък дворец в голяма розова градина.'),
          'garden-palace.jpg',
        ],
        [
          t('Captains’ Quarter', 'Капитанската махала'),
          43.4091,
          28.1612,
          t('Timber houses above the old port.', 'Дървени къщи над старото пристанище.'),
          'harbour-houses.jpg',
        ],
        [
          t('Stoyan’s Mills', 'Стояновите мелници'),
          43.3712,
          27.9655,
          t('Three windmills; one still grinds.', 'Три вятърни мелници; едната още мели.'),
          'windmills-plateau.jpg',
        ],
      ],
      'point_historic.png',
    ),
    category(
      t('Natural landmarks', 'Природни кътове'),
      'natural',
      [
        [
          t('Seagull Cape', 'Нос Чайка'),
          43.3921,
          28.4188,
          t('Red cliffs, with dolphins below.', 'Червени скали, а под тях делфини.'),
          'cliff-red.jpg',
        ],
        [
          t('The Linden Wood', 'Липовата гора'),
          43.3012,
          28.0241,
          t('Shady paths, fragrant in June.', 'Сенчести пътеки, уханни през юни.'),
          'path-linden.jpg',
        ],
        [
          t('Heron Marsh', 'Чаплино блато'),
          43.3571,
          28.0702,
          t('Water lilies and a hide for birdwatchers.', 'Водни лилии и укритие за наблюдение на птици.'),
          'meadow-marsh.jpg',
        ],
        [
          t('The Stone Shepherds', 'Каменните овчари'),
          43.2312,
          27.7288,
          t('Pillars of rock in a field of sand.', 'Каменни стълбове сред пясъчно поле.'),
          'field-pillars.jpg',
        ],
      ],
      'point_natural.png',
    ),
    category(
      t('Churches', 'Църкви'),
      'churches',
      [
        [
          t('The Sailors’ Church', 'Моряшката църква'),
          43.2012,
          27.9204,
          t('Model ships hang from its ceiling.', 'От тавана висят макети на кораби.'),
          'church-sailors.jpg',
        ],
        [
          t('The Painted Church', 'Шарената църква'),
          43.3284,
          27.9871,
          t('Frescoed inside and out.', 'Изписана отвътре и отвън.'),
          'church-painted.jpg',
        ],
        [
          t('Chapel at the Spring', 'Параклисът при извора'),
          43.2641,
          28.0122,
          t('Bring a bottle for the water.', 'Вземете шише за изворната вода.'),
          'church-spring.jpg',
        ],
      ],
      'point_churches.png',
    ),
    category(
      t('Monasteries', 'Манастири'),
      'monasteries',
      [
        [
          t('The Swallows’ Monastery', 'Лястовичият манастир'),
          43.2794,
          28.0118,
          t('Cells cut into a white cliff.', 'Килии, изсечени в бяла скала.'),
          'rock-cells.jpg',
        ],
      ],
      'point_monasteries.png',
    ),
  ]);

  // An id used as a tile needs a node in the table: tile 48 opens "Leisure", which leads on to 52,
  // 13, 49, 50 and 51. Tiles follow the order of these arrays, not of the table, since JavaScript
  // lists whole-number keys in ascending order. Lists, the map and adverts take no picture, so
  // links to them bring one through `to`. The `menuNodes` spread wins over equal keys above it and
  // yields to 86 and 87 below. `bookingpropertycode` equals the key of the beach's accounts in the
  // booking record.
  return pageTree(
    {
      hotelId: 1,
      hotelName: 'Nurbain Beach',
      ...positionWithWeather(43.2865, 28.0405),
      booking: 'https://book.example/nurbain-beach',
      bookingpropertycode: 'NURBBEACH',
      loyalty: '1',
      calendarVisible: '1',
    },
    { id: 3, tiles: [11, 12, to(48, 'pool-sea.jpg'), to(14, 'lobby-gold.jpg'), 23, to(24, 'cliff-cape.jpg')], ...menus(ids) },
    {
      11: detail(
        t('Your stay', 'Вашият престой'),
        ['room-sea.jpg'],
        t(
          'Breakfast is served from 7:30 to 10:30, and a parasol with two sunbeds is kept for you on the beach. Check-out is at noon.',
          'Закуската се сервира от 7:30 до 10:30 ч., а на плажа Ви очакват чадър и два шезлонга. Стаите се освобождават до 12:00 ч.',
        ),
      ),
      12: detail(t('Restaurants', 'Ресторанти'), ['dish-turbot.jpg']),
      48: list(t('Leisure', 'Свободно време'), [52, 13, 49, 50, 51]),
      52: detail(
        t('Beach & pools', 'Плаж и басейни'),
        ['pool-mineral.jpg'],
        t(
          'Three hundred metres of fine sand, and two pools filled from our own mineral spring. Lifeguards are on duty from 8:00 to 18:00.',
          'Триста метра ситен пясък и два басейна с вода от собствен минерален извор. Спасителите дежурят от 8:00 до 18:00 ч.',
        ),
      ),
      13: detail(t('Sports', 'Спорт'), ['tennis-sea.jpg']),
      49: detail(t('For children', 'За децата'), ['kids-sand.jpg']),
      50: detail(t('Bar', 'Бар'), ['cocktail-rose.jpg']),
      51: detail(t('Excursions', 'Екскурзии'), ['boat-cape.jpg']),
      14: list(t('Guest services', 'Услуги'), [15, 16, 18, 19, 20, 21, 22]),
      15: services.checkIn,
      16: services.roomService,
      18: services.repairs,
      19: services.cleaning,
      20: service('transportation', t('Order a car', 'Транспорт')),
      21: services.wakeUp,
      22: services.laundry,
      23: detail(t('Spa', 'Спа'), ['spa-roses.jpg']),
      24: list(t('Around us', 'Наоколо'), [91, 26, 27, 29, 28, to(25, 'church-hill.jpg')]),
      91: detail(
        t('The resort', 'Курортът'),
        ['resort-above.jpg'],
        t(
          'The promenade runs for three kilometres between forest and sea. Turn left for the marina, right for the cafés and the little train.',
          'Алеята се простира на три километра между гората и морето. Наляво е яхтеното пристанище, надясно са кафенетата и влакчето.',
        ),
      ),
      26: detail(
        t('Getting around', 'Придвижване'),
        ['road-sea.jpg'],
        t(
          'The bus to town stops at our gate every twenty minutes. The airport is half an hour away by car.',
          'Автобусът за града спира пред хотела на всеки двадесет минути. Летището е на половин час с кола.',
        ),
      ),
      27: detail(
        t('Shopping', 'Пазаруване'),
        ['town-bazaar.jpg'],
        t(
          'Look for rose oil, painted pottery and linden honey at the bazaar, open every evening until 23:00.',
          'Потърсете розово масло, шарена керамика и липов мед на базара, отворен всяка вечер до 23:00 ч.',
        ),
      ),
      29: services.weather,
      28: detail(
        t('Local wines', 'Местни вина'),
        ['wine-white.jpg'],
        t(
          'The hills behind the coast are known for dry whites. Our sommelier pours five of them every Friday at 18:00.',
          'Хълмовете край брега са известни със сухите си бели вина. Нашият сомелиер представя пет от тях всеки петък в 18:00 ч.',
        ),
      ),
      25: sights,
      ...menuNodes(t, 'beach', ids, [76, 77], [to(86, 'garden-fountain.jpg'), to(87, 'sailing-film.jpg')]),
      86: advert(t('Nurbain Hotels', 'Хотели Nurbain'), 'https://friends.example/nurbain'),
      87: advert(t('Our films', 'Нашите видеа'), 'https://films.example/nurbain'),
    },
  );
});
