/*
 * Builds the Selvarin page tree for English, Kazakh and Russian from a single callback.
 * inLanguages supplies the picker t, and the callback passes it the three versions of a text side
 * by side, so structure, ids and images are written once. The hotel settings come first, with the
 * booking address and the resort map, then the home page, then the pages keyed by id. Links on the
 * home page and in the lists refer to those keys, so a page that is renumbered has to be
 * renumbered wherever it is linked.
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
 * Used in two places, the hotel settings and the Book page 48, which the home page shows as a tab.
 * Keeping it in one constant makes both lead to the same address. It stands outside the callback
 * because it does not vary with the language.
 */
const booking = 'https://book.example/selvarin?arrival=&nights=&guests=';

/**
 * These points are created once, outside the callback, so the language versions share the array
 * and its names; only the category title above them is translated. Each holds a name, a latitude
 * and a longitude, without text or image. New markers should lie within the corners in the map
 * record, 53.0822 to 53.0862 north and 70.3002 to 70.3078 east.
 */
const buildings: readonly Point[] = [
  ['Main building', 53.08394, 70.30409],
  ['Lake wing', 53.08464, 70.30344],
  ['Pine villas', 53.08435, 70.30208],
  ['Birch villas', 53.08478, 70.30368],
  ['Spa house', 53.08361, 70.30438],
];

/**
 * Car park occurs twice, at 53.08514 and at 53.08449, because there are two of them, so a name
 * does not identify a point and cannot serve as a key. As with the buildings, the names are shared
 * by the languages. Some places here also have a page below, such as the casino, but nothing links
 * the two: a renamed page leaves its marker as it was.
 */
const facilities: readonly Point[] = [
  ['Reception', 53.08416, 70.30378],
  ['Car park', 53.08514, 70.30488],
  ['Lakeside restaurant', 53.08338, 70.30433],
  ['Samovar tea room', 53.08428, 70.30565],
  ['Steppe grill', 53.08493, 70.30307],
  ['Lobby café', 53.08394, 70.30513],
  ['Hunter’s bar', 53.08309, 70.30395],
  ['Beach bar', 53.08273, 70.30474],
  ['Banquet hall', 53.08505, 70.30432],
  ['Indoor pool', 53.0854, 70.30318],
  ['Outdoor pool', 53.08482, 70.30442],
  ['Sandy beach', 53.08446, 70.30381],
  ['Boat pier', 53.08412, 70.30472],
  ['Bathhouse', 53.08383, 70.30474],
  ['Gym', 53.08267, 70.30383],
  ['Tennis courts', 53.08301, 70.30289],
  ['Football pitch', 53.08385, 70.30563],
  ['Ice rink', 53.08522, 70.3056],
  ['Bike hire', 53.08349, 70.30363],
  ['Ski hire', 53.08335, 70.30393],
  ['Car park', 53.08449, 70.30296],
  ['Kids’ club', 53.08565, 70.30484],
  ['Playground', 53.08476, 70.30204],
  ['Game room', 53.08548, 70.30523],
  ['Casino', 53.08386, 70.30356],
  ['Yurt camp', 53.08293, 70.30459],
  ['Gift shop', 53.08327, 70.30251],
  ['First aid', 53.08369, 70.30203],
];

/**
 * The arguments of t follow the order of this list, en, kk, ru, which differs from
 * availableTranslations in global. For page 25, t gives Game room, Ойын залы or Игровой зал. It
 * also picks parts of addresses: the brochure on page 41 is en/bikes.pdf for English and Kazakh,
 * and ru/bikes.pdf for Russian. Page 39, bike hire, is linked from both 34 and 17, so its id has
 * to change in both. Integer keys are iterated in ascending order, so the order seen by guests
 * comes from the lists and tiles.
 */
export const selvarin = inLanguages(['en', 'kk', 'ru'], (t) =>
  pageTree(
    {
      hotelId: 1,
      hotelName: 'Selvarin Lakeside',
      ...positionWithWeather(53.0842, 70.304, t('', '', 'ru')),
      booking,
      bookingLinkEnabled: '1',
      supermap: {
        id: 47,
        ...map(t('Map', 'Карта', 'Карта'), 'resort', [
          category(t('Buildings', 'Ғимараттар', 'Корпуса'), '', buildings),
          category(t('Facilities', 'Нысандар', 'Инфраструктура'), '', facilities),
        ]),
      },
    },
    {
      id: 14,
      tiles: [to(15, 'meadow-lake.jpg'), to(16, 'dish-steppe.jpg'), 29, 30, 18, to(17, 'lobby-timber.jpg')],
      tabs: [to(48, 'booking.png', 4)],
      menu: [to(13, 'information-circle'), to(21, 'sunny'), to(51, 'briefcase')],
    },
    {
      15: list(t('Leisure', 'Демалыс', 'Досуг'), [49, 19, 25, 20, 22, 24, to(34, 'path-pines.jpg'), 50]),
      49: detail(
        t('New villas', 'Жаңа виллалар', 'Новые виллы'),
        ['suite-villa.jpg'],
        t(
          'Eight timber villas among the birches, each with three bedrooms, a fireplace and its own sauna. Ask at reception to see one.',
          'Қайың арасындағы сегіз ағаш вилла: әрқайсысында үш жатын бөлме, камин және жеке сауна бар. Көру үшін қабылдау бөліміне хабарласыңыз.',
          'Восемь деревянных вилл среди берёз: в каждой три спальни, камин и своя сауна. Записаться на просмотр можно на ресепшене.',
        ),
      ),
      19: detail(
        t('Kids’ club', 'Балалар клубы', 'Детский клуб'),
        ['kids-lake.jpg', 'pool-shallow.jpg', 'garden-treehouse.jpg', 'fruit-picnic.jpg', 'meadow-kites.jpg'],
        t(
          'Children from four to twelve paint, bake and build dens with our teachers, every day from 10:00 to 21:00. There is no charge.',
          'Төрт жастан он екі жасқа дейінгі балалар күн сайын 10:00-ден 21:00-ге дейін тәрбиешілермен сурет салып, бәліш пісіріп, күрке тұрғызады. Кіру тегін.',
          'Дети от четырёх до двенадцати лет рисуют, пекут и строят шалаши с воспитателями каждый день с 10:00 до 21:00. Посещение бесплатное.',
        ),
      ),
      25: detail(
        t('Game room', 'Ойын залы', 'Игровой зал'),
        ['lobby-games.jpg', 'court-indoor.jpg', 'table-chess.jpg', 'drink-lemonade.jpg'],
        t(
          'Four bowling lanes, billiards and table tennis on the lower floor of the main building. Open from noon to midnight.',
          'Бас ғимараттың төменгі қабатында боулингтің төрт жолағы, бильярд және үстел теннисі бар. Жұмыс уақыты: 12:00–24:00.',
          'Четыре дорожки для боулинга, бильярд и настольный теннис на нижнем этаже главного корпуса. Открыто с полудня до полуночи.',
        ),
      ),
      20: detail(t('Sports', 'Спорт', 'Спорт'), ['tennis-pines.jpg']),
      22: detail(t('Excursions', 'Экскурсиялар', 'Экскурсии'), ['boat-lake.jpg']),
      24: detail(
        t('Casino', 'Казино', 'Казино'),
        ['cocktail-casino.jpg'],
        t(
          'Roulette, blackjack and poker, nightly from 20:00.<br>For guests of 21 and over; please bring your passport.',
          'Рулетка, блэкджек және покер күн сайын 20:00-ден бастап.<br>21 жасқа толған қонақтарға арналған; паспортыңызды ала келіңіз.',
          'Рулетка, блэкджек и покер каждый вечер с 20:00.<br>Для гостей от 21 года; пожалуйста, возьмите с собой паспорт.',
        ),
      ),
      34: list(t('Cycling', 'Велосеруен', 'Велопрогулки'), [
        to(41, 'bicycles-birches.jpg'),
        to(42, 'road-lake.jpg'),
        to(39, 'bicycles-lake.jpg'),
        to(43, 'hills-steppe.jpg'),
      ]),
      41: advert(t('Our bikes', 'Велосипедтер', 'Велосипеды'), `https://selvarin.example/${t('en', 'en', 'ru')}/bikes.pdf`),
      42: advert(t('Routes', 'Бағыттар', 'Маршруты'), 'https://selvarin.example/routes.pdf'),
      39: service('ShoppingCart', t('Hire a bike', 'Велосипед жалдау', 'Прокат велосипедов')),
      43: advert(
        t('Our cycling story', 'Велоклуб тарихы', 'История велоклуба'),
        `https://selvarin.example/${t('en/bikes', 'en/bikes', 'ru/history')}.pdf`,
      ),
      50: detail(
        t('Forest retreat', 'Орман шипасы', 'Лесной ретрит'),
        ['yoga-lake.jpg'],
        t(
          'Five days of morning yoga, forest walks, baths and light meals, planned with our doctor. A new group starts every Monday.',
          'Дәрігерімізбен бірге жасалған бес күндік бағдарлама: таңғы йога, ормандағы серуен, монша және жеңіл ас. Жаңа топ әр дүйсенбіде жиналады.',
          'Пять дней утренней йоги, лесных прогулок, бани и лёгкой кухни по программе нашего врача. Новая группа начинает занятия каждый понедельник.',
        ),
      ),
      16: list(t('Food & drink', 'Тағам мен сусын', 'Рестораны и бары'), [26, 27, 28]),
      26: detail(t('Restaurants', 'Мейрамханалар', 'Рестораны'), ['restaurant-lake.jpg']),
      27: detail(t('Bars', 'Барлар', 'Бары'), ['bar-fireside.jpg']),
      28: detail(
        t('Celebrations', 'Той-думан', 'Торжества'),
        ['dish-banquet.jpg'],
        t(
          'A birthday in a yurt or a wedding for three hundred by the lake: dial 5, and our banquet team will plan it with you.',
          'Киіз үйдегі туған күн немесе көл жағасындағы үш жүз адамдық той: телефоннан 5 санын теріңіз, банкет қызметі бәрін сізбен бірге жоспарлайды.',
          'День рождения в юрте или свадьба на триста гостей у озера: наберите 5, и банкетная служба всё спланирует вместе с вами.',
        ),
      ),
      29: detail(t('Spa', 'Спа', 'Спа'), ['spa-pine.jpg']),
      30: detail(t('Baths', 'Моншалар', 'Бани'), ['sauna-steam.jpg']),
      18: service('calendar', t('Today', 'Бүгін', 'Сегодня')),
      17: list(t('Guest services', 'Қызметтер', 'Услуги'), [5, to(39, 'bicycles-lake.jpg'), 3, 4, 2, 8, 1, 38]),
      5: service('roomservice', t('Room service', 'Нөмірге тапсырыс', 'Заказ в номер')),
      3: service('amenity', t('Towels & pillows', 'Сүлгі мен жастық', 'Полотенца и подушки')),
      4: service('maintenance', t('Repairs', 'Шебер шақыру', 'Вызов мастера')),
      2: service('cleaning', t('Room cleaning', 'Нөмір жинау', 'Уборка номера')),
      8: service('transportation', t('Order a car', 'Көлік шақыру', 'Заказ машины')),
      1: service('wakeup', t('Wake-up call', 'Ояту қызметі', 'Будильник')),
      38: detail(
        t('Laundry', 'Кір жуу', 'Прачечная'),
        ['laundry-line.jpg'],
        t(
          'Leave the bag from your wardrobe at the door by 10:00, and everything is back, pressed, the same evening.',
          'Шкафтағы қапшықты сағат 10:00-ге дейін есік алдына қалдырсаңыз, киіміңізді сол күні кешке үтіктеп қайтарамыз.',
          'Оставьте пакет из шкафа у двери до 10:00, и в тот же вечер мы вернём вещи выглаженными.',
        ),
      ),
      48: advert(t('Book', 'Брондау', 'Бронь'), booking),
      13: service('feedback', t('Your feedback', 'Пікіріңіз', 'Ваш отзыв')),
      21: service('weather', t('Weather', 'Ауа райы', 'Погода')),
      51: detail(
        t('From our manager', 'Басқарушыдан', 'От управляющего'),
        ['garden-pines.jpg'],
        t(
          'Welcome to the lake. If anything would make your stay better, tell me: I am in the lobby every evening at six.',
          'Көл жағасына қош келдіңіз! Демалысыңызды жақсартатын ұсынысыңыз болса, маған айтыңыз: күн сайын кешкі алтыда холлда боламын.',
          'Добро пожаловать на озеро! Если мы можем сделать ваш отдых лучше, скажите мне: каждый вечер в шесть я в лобби.',
        ),
      ),
      33: detail(
        t('Contact', 'Байланыс', 'Контакты'),
        ['reception.jpg'],
        `${t('North shore, 4 Pine Road', 'Солтүстік жағалау, Қарағайлы көшесі, 4', 'Северный берег, ул. Сосновая, 4')}<br><a href="mailto:stay@selvarin.example">stay@selvarin.example</a>`,
      ),
    },
  ),
);
