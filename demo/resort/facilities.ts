/*
 * Holds what the resort offers as plain data, and turns its picture names into addresses. Most
 * records spread one of three booking presets first and then state their own fields; later keys
 * win, so a record can override its preset but must not place the spread after its own values.
 * Pictures and banners stay bare file names in the data, the same for any property, and
 * withPictures makes them fit one property. A banner made by worded carries its sentence in the
 * file name, between the stem and the extension.
 */
import type { FacilityRecord } from '../../src/app/models/facility-record.ts';

/**
 * A heading with its facilities. Of the categories below, the three in the group spa carry a
 * subtitle and an image; the other four leave both out, so a reader of this type has to cope
 * without them.
 */
export interface Category {
  /**
   * Other data refers to these numbers. PRODUCTS in embedded.ts repeats category ids such as 1, 5,
   * 6 and 7 as well as facility ids such as 101 and 501, and banner links name some too: the one
   * of Salt Bar leads to 401, the boat trip. Change a number here and those must follow. Facility
   * ids don't reveal their category, as 301 to 305 belong to category 5.
   */
  readonly id: number;
  readonly name: string;
  readonly subtitle?: string;
  readonly image?: string;
  /** Categories of one group show side by side. */
  readonly group?: string;
  /**
   * The added type demands an id and a name, whatever FacilityRecord itself asks for, so code that
   * reads these lists can use both without a check.
   */
  readonly facilities: readonly (FacilityRecord & { readonly id: number; readonly name: string })[];
}

/**
 * The common ground of the three presets. The perPerson value of false survives only in
 * restaurant, since treatment and outing set it to true. Salt Bar and Golf spread no preset, so
 * they have none of these flags and no bookingType; both are marked invisible instead.
 */
const bookable = { perPerson: false, hasAdultsReservation: true, hasKidsReservation: true };
/**
 * For the three restaurants that take bookings. They share one phone number and one mailbox, so a
 * change here reaches all three. It sets no maxPeople; Kumo adds its own limit of 4.
 */
const restaurant = {
  ...bookable,
  bookingType: 'restaurant',
  isClickToCall: true,
  phone: '+302841000110',
  email: 'tables@resort.example',
};
/**
 * The two flags after the spread replace those of bookable: children can't be booked, and
 * perPerson is true. Were the spread moved to the end, the old values would come back. The limit
 * of 2 people holds for all treatments below, as none sets its own.
 */
const treatment = { ...bookable, bookingType: 'spa', hasKidsReservation: false, maxPeople: 2, perPerson: true };
/**
 * For activities, excursions and the kids’ club. There is no limit on people here: diving and
 * tennis set 4 and the sailing lesson 3, while the others go without. Children stay bookable
 * through bookable, and the boat trip alone adds infants.
 */
const outing = { ...bookable, bookingType: 'other', perPerson: true };

/** A banner covers the whole screen, so its picture says what a tap leads to. It links to products, which every property has. */
const worded = (file: string, words: string) => file.replace('.', `--+${words}.`);

/**
 * Makes one tag for each name, all under the same category: 'Cuisine Type' with 'Seafood' and
 * 'Greek' gives two tags. They are text only, with no picture path and showImage off. Without
 * names the list is empty.
 */
const tags = (categoryName: string, ...names: string[]) => names.map((name) => ({ name, categoryName, imagePath: null, showImage: false }));

/** What the resort offers, by category. Pictures are file names. */
export const categories: readonly Category[] = [
  {
    id: 1,
    name: 'Restaurants & bars',
    facilities: [
      {
        ...restaurant,
        id: 101,
        name: 'Thalassa',
        subtitle: 'Fish from the morning boats',
        image: 'restaurant-terrace-sea.jpg',
        image2: 'dish-grilled-fish.jpg',
        image3: 'restaurant-table-sunset.jpg',
        operationalTimes: '19:00 – 23:00',
        workingHours: '<p>Daily 19:00 – 23:00<br>Last order 22:30</p>',
        workingHoursDescription: 'Open tonight from 19:00',
        details: '<p>Smart casual. Ask for a table by the water.</p>',
        description:
          '<p>Twelve steps above the bay, Thalassa serves what the boats bring in: sea bream over vine wood, octopus with fava, and a lemon pie that guests write home about.</p><p>We keep <a href="tel:+302841000110">one table a night</a> for guests who decide late.</p>',
        entityTags: tags('Cuisine Type', 'Seafood', 'Greek'),
        latitude: '35.25772',
        longitude: '25.73412',
        buttonlinks: [{ name: 'Wine list', link: 'https://www.example.com/wine-list', nameOfClass: 'info' }],
      },
      {
        ...restaurant,
        id: 102,
        name: 'The Olive Press',
        subtitle: 'Breakfast and slow lunches',
        hasOnlineOrderService: true,
        image: 'restaurant-garden-olive.jpg',
        image2: 'breakfast-table.jpg',
        operationalTimes: '07:30 – 16:00',
        workingHours: '<p>Breakfast 07:30 – 11:00<br>Lunch 12:30 – 16:00</p>',
        workingHoursDescription: 'Breakfast until 11:00',
        description:
          '<p>An old press house under olive trees. Bread comes out of the oven at seven; at noon there are pies, salads from our garden and cold rosé.</p>',
        entityTags: tags('Cuisine Type', 'Cretan', 'Vegetarian'),
        latitude: '35.25841',
        longitude: '25.73248',
      },
      {
        ...restaurant,
        id: 103,
        name: 'Kumo',
        subtitle: 'Counter for twelve',
        image: 'restaurant-sushi-counter.jpg',
        image2: 'dish-sushi.jpg',
        operationalTimes: '12:30 – 14:30, 18:00 – 22:30',
        workingHours: '<p>Daily 12:30 – 14:30 and 18:00 – 22:30</p>',
        workingHoursDescription: 'Open for lunch and dinner',
        description: '<p>Twelve seats, one chef, and a menu that follows the market. Please book a day ahead.</p>',
        entityTags: tags('Cuisine Type', 'Japanese'),
        maxPeople: 4,
        latitude: '35.25808',
        longitude: '25.73301',
      },
      {
        id: 104,
        name: 'Salt Bar',
        subtitle: 'Drinks at the pier',
        image: 'bar-pier-sunset.jpg',
        operationalTimes: '11:00 – 01:00',
        workingHours: '<p>Daily 11:00 – 01:00</p>',
        workingHoursDescription: 'Open until 01:00',
        description: '<p>Sea spray, good ice, and the best seat for the sunset. No booking needed.</p>',
        banner: worded('sailing-sunset.jpg', 'Out to the islands by boat'),
        bannerlinks: [{ link_type: 3, link: 401 }],
        entityTags: tags('Cuisine Type', 'Cocktails'),
        invisible: true,
        latitude: '35.25712',
        longitude: '25.73495',
      },
    ],
  },
  {
    id: 2,
    group: 'spa',
    name: 'Massages',
    subtitle: 'From tired feet to the whole back',
    image: 'spa-massage.jpg',
    facilities: [
      {
        ...treatment,
        id: 201,
        bookatableId: 8201,
        name: 'Olive oil massage',
        subtitle: '50 minutes',
        duration: '50',
        price: 95,
        image: 'spa-massage-oil.jpg',
        description: '<p>Slow strokes with warm oil from our own trees.</p>',
      },
      {
        ...treatment,
        id: 202,
        bookatableId: 8202,
        name: 'Deep tissue massage',
        subtitle: '80 minutes',
        duration: '80',
        price: 130,
        image: 'spa-massage-stones.jpg',
        description: '<p>For shoulders that have sat at a desk all year.</p>',
      },
      {
        ...treatment,
        id: 203,
        bookatableId: 8203,
        name: 'Massage for two',
        subtitle: '50 minutes',
        duration: '50',
        price: 180,
        image: 'spa-couple-terrace.jpg',
        description: '<p>Side by side, on the terrace above the sea when the wind allows.</p>',
      },
    ],
  },
  {
    id: 3,
    group: 'spa',
    name: 'Face & body',
    subtitle: 'After sun, after travel',
    image: 'spa-face-care.jpg',
    facilities: [
      {
        ...treatment,
        id: 211,
        bookatableId: 8211,
        name: 'After-sun face care',
        subtitle: '45 minutes',
        duration: '45',
        price: 80,
        image: 'spa-aloe.jpg',
        description: '<p>Cool aloe, cucumber and a quiet room.</p>',
      },
      {
        ...treatment,
        id: 212,
        bookatableId: 8212,
        name: 'Sea salt peeling',
        subtitle: '40 minutes',
        duration: '40',
        price: 75,
        image: 'spa-salt.jpg',
        description: '<p>Salt from the rocks below the resort, lemon and oil.</p>',
      },
    ],
  },
  {
    id: 4,
    group: 'spa',
    name: 'Hammam',
    subtitle: 'Steam, soap and silence',
    image: 'spa-hammam.jpg',
    facilities: [
      {
        ...treatment,
        id: 221,
        bookatableId: 8221,
        name: 'Hammam ritual',
        subtitle: '60 minutes',
        duration: '60',
        price: 110,
        image: 'spa-hammam-steam.jpg',
        description: '<p>Warm marble, black soap and a rinse with rose water.</p>',
      },
    ],
  },
  {
    id: 5,
    name: 'Activities',
    facilities: [
      {
        ...outing,
        id: 301,
        name: 'Sunrise yoga',
        subtitle: 'On the pier, 07:00',
        price: 0,
        image: 'yoga-pier-sunrise.jpg',
        workingHoursDescription: 'Daily at 07:00',
        description: '<p>Bring a towel; mats and tea are there. For every level.</p>',
      },
      {
        ...outing,
        id: 302,
        name: 'First dive',
        subtitle: 'Two hours with an instructor',
        price: 85,
        maxPeople: 4,
        image: 'diving-reef.jpg',
        workingHoursDescription: '10:00 and 15:00',
        description: '<p>Down to five metres in the calm water of the bay. From ten years of age.</p>',
      },
      {
        ...outing,
        id: 303,
        name: 'Sailing lesson',
        subtitle: 'Small boats, big grins',
        price: 60,
        maxPeople: 3,
        image: 'sailing-bay.jpg',
        workingHoursDescription: 'When the wind is kind',
        description: '<p>An hour and a half in a dinghy. You steer.</p>',
      },
      {
        ...outing,
        id: 304,
        name: 'Tennis',
        subtitle: 'Two courts under pines',
        price: 25,
        maxPeople: 4,
        image: 'tennis-court-pines.jpg',
        workingHoursDescription: '08:00 – 21:00',
        description: '<p>Rackets and balls are at the court. A coach comes on request.</p>',
      },
      {
        id: 305,
        name: 'Golf',
        subtitle: 'Nine holes above the sea',
        image: 'golf-sea.jpg',
        workingHoursDescription: 'First tee at 08:00',
        description:
          '<p>Nine holes between olive groves, with the sea in view from seven of them. Clubs and trolleys wait at the first tee.</p>',
        invisible: true,
        bookatableId: 12,
        bookinglinks: [{ name: 'Book a tee time', destination_type: 'golfClubManager', nameOfClass: 'bottom' }],
      },
    ],
  },
  {
    id: 6,
    name: 'Excursions',
    facilities: [
      {
        ...outing,
        id: 401,
        name: 'Island by boat',
        subtitle: 'Half a day',
        price: 70,
        hasInfantsReservation: true,
        policyTerms: 'https://www.example.com/boat-trip-policy.pdf',
        image: 'boat-island.jpg',
        workingHoursDescription: 'Monday, Wednesday, Friday at 09:30',
        description: '<p>A wooden boat, two bays without a road, and lunch on board.</p>',
      },
      {
        ...outing,
        id: 402,
        name: 'Vineyards in the hills',
        subtitle: 'Afternoon',
        price: 90,
        image: 'vineyard-hills.jpg',
        banner: worded('wine-rose.jpg', 'A rosé from these hills, brought to your room'),
        bannerlinks: [{ link_type: 5, link: 61 }],
        workingHoursDescription: 'Tuesday and Saturday at 15:00',
        description: '<p>Two family wineries, six glasses, one driver who drinks none.</p>',
      },
    ],
  },
  {
    id: 7,
    name: 'Families',
    facilities: [
      {
        ...outing,
        id: 501,
        name: 'Pirates’ Cove kids’ club',
        subtitle: 'From four to twelve years',
        price: 0,
        image: 'kids-club-beach.jpg',
        banner: worded('breakfast-fruit.jpg', 'Hungry pirates? See the menu for children'),
        bannerlinks: [{ link_type: 6, link: 3 }],
        workingHours: '<p>Daily 10:00 – 13:00 and 15:00 – 18:00</p>',
        workingHoursDescription: 'Open 10:00 – 18:00',
        description: '<p>Treasure maps, rock pools and a shaded garden. Two carers for every ten children.</p>',
        latitude: '35.25795',
        longitude: '25.73196',
      },
    ],
  },
];

/**
 * The fields that hold picture files. The list stands three times, here, in the destructuring and
 * in the returned object, so a new picture field has to be added to each; otherwise it would keep
 * its bare file name.
 */
type Pictured = Pick<FacilityRecord, 'image' | 'image2' | 'image3' | 'banner'>;

/** Gives the pictures of a record their addresses in a property's folder of the asset bucket. */
export const withPictures = <R extends Pictured>(property: string, record: R): R => {
  // A missing file stays undefined and an empty name stays empty, so that no address points at the
  // folder itself. The name goes in as it is, which means that the words of a banner, spaces
  // included, become part of the address. There is no check for a name that is already an address:
  // a second pass over the same record would put the folder in front twice.
  const address = (file?: string) => file && `/bucket/${property}/facilities/${file}`;
  const { image, image2, image3, banner } = record;
  // Returns a copy and leaves the record alone, which lets the shared categories serve several
  // properties in turn. The spread has to come first, or the bare names would replace the
  // addresses. All four keys are present in the result, with undefined for a picture that the
  // record lacks, so test the value and not whether the key exists.
  return { ...record, image: address(image), image2: address(image2), image3: address(image3), banner: address(banner) };
};
