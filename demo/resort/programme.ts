/*
 * Holds the events of the demo resort as plain data: a programme that repeats weekly and a few
 * major events, with the categories and places they refer to. Entries name both by key, so the
 * compiler rejects a key that its table lacks. No calendar date is written down: weekly events
 * give weekdays, or none for daily ones, and major events give a distance in days from today.
 */
import type { EventRecord } from '../../src/app/models/event-record.ts';

/** By the ids that page-tree nodes filter with. */
export const EVENT_CATEGORIES = { 6: 'Sport & sea', 7: 'Garden & kitchen', 8: 'Music', 9: 'Tastings' } as const;

/** Each place's position, and the hotel that it belongs to where a resort has several. */
export const PLACES = {
  Pier: { lat: 35.25705, lon: 25.73502, area: 4 },
  'Bay Beach': { lat: 35.25694, lon: 25.73447, area: 4 },
  'Salt Bar': { lat: 35.25712, lon: 25.73495, area: 4 },
  Garden: { lat: 35.25878, lon: 25.73295, area: 5 },
  'The Olive Press': { lat: 35.25841, lon: 25.73248, area: 5 },
} as const;

/**
 * The picked fields keep the types that EventRecord gives them, and an entry may leave them out,
 * as 700 does. Some facts are repeated as prose in page-tree.ts: its node 36 names the days and
 * the hour of the safari, 703, and node 64 those of the garden walk, 702, so new times must be
 * changed there too.
 */
export interface Entry extends Pick<EventRecord, 'price' | 'rsvp' | 'bookinglinks' | 'buttonlinks'> {
  /**
   * Unique across both lists: 700 to 706 are weekly, 720 and 721 major.
   */
  readonly id: number;
  /**
   * Shown as text; nothing here looks an entry up by it.
   */
  readonly title: string;
  /**
   * The type comes out as 6 | 7 | 8 | 9, so a 5 does not compile. Before changing the days of a
   * weekly entry, check that its category still covers the week: for 7, entry 701 has days 1, 3
   * and 5, and 702 has 0, 2, 4 and 6.
   */
  readonly category: keyof typeof EVENT_CATEGORIES;
  /**
   * Leads to position and area, so an entry has no coordinates of its own. The spelling must match
   * the key exactly: 'Bay Beach' here, though the page tree writes 'Bay beach'.
   */
  readonly place: keyof typeof PLACES;
  /**
   * A bare file name without a folder, as in the page tree, which uses many of the same pictures.
   */
  readonly image: string;
  /**
   * Plain sentences without markup, unlike the HTML paragraphs of the page tree's detail pages.
   */
  readonly description: string;
  /** Hours of the day. */
  readonly hours: readonly [from: number, to: number];
  /** Weekdays, with Sunday as 0; all by default. */
  readonly days?: readonly number[];
  /** The weekdays on which it is the event of the day. */
  readonly featured?: readonly number[];
}

/** What is on every week. Each category has something on every day, since a tile may show one category alone. */
export const weekly: readonly Entry[] = [
  {
    id: 700,
    title: 'Sunrise yoga',
    category: 6,
    place: 'Pier',
    image: 'yoga-pier-sunrise.jpg',
    description: 'Mats and tea are there.',
    hours: [7, 8],
  },
  {
    id: 701,
    title: 'Bread with Eleni',
    category: 7,
    place: 'The Olive Press',
    image: 'breakfast-table.jpg',
    description: 'Knead, wait, eat.',
    hours: [10, 12],
    days: [1, 3, 5],
    featured: [1],
    rsvp: true,
    buttonlinks: [{ name: 'The recipe', link: 'https://www.example.com/bread.pdf', nameOfClass: 'info' }],
  },
  {
    id: 702,
    title: 'Garden walk',
    category: 7,
    place: 'Garden',
    image: 'garden-olive.jpg',
    description: 'Manos shows his 212 olive trees.',
    hours: [10, 11],
    days: [0, 2, 4, 6],
    featured: [2],
  },
  {
    id: 703,
    title: 'Rock-pool safari',
    category: 6,
    place: 'Bay Beach',
    image: 'sea-rocks.jpg',
    description: 'For small explorers and their parents.',
    hours: [11, 12],
    days: [0, 2, 4, 6],
    featured: [0],
  },
  {
    id: 704,
    title: 'Sailing for beginners',
    category: 6,
    place: 'Bay Beach',
    image: 'sailing-bay.jpg',
    description: 'You steer.',
    hours: [15, 17],
    featured: [5],
    price: '30 € per person',
    bookinglinks: [{ name: 'Book a lesson', link_type: 3, link: 303, nameOfClass: 'bottom' }],
    buttonlinks: [{ name: 'Wind forecast', link: 'https://www.example.com/wind', nameOfClass: 'info' }],
  },
  {
    id: 705,
    title: 'Wine and cheese',
    category: 9,
    place: 'Salt Bar',
    image: 'bar-pier-sunset.jpg',
    description: 'Six glasses from the hills behind us.',
    hours: [18, 19],
    featured: [4],
    price: '25 € per person',
    rsvp: true,
    buttonlinks: [{ name: 'The wines', link: 'https://www.example.com/wine-list' }],
  },
  {
    id: 706,
    title: 'Music under the pines',
    category: 8,
    place: 'Garden',
    image: 'music-evening.jpg',
    description: 'Two guitars and a voice.',
    hours: [21, 23],
    featured: [6],
    buttonlinks: [{ name: 'Listen in', link: 'https://www.example.com/music', nameOfClass: 'image' }],
  },
];

/** The major events, each some days from today. */
export const major: readonly (Entry & { readonly inDays: number })[] = [
  {
    id: 720,
    title: 'Concert on the water',
    category: 8,
    place: 'Pier',
    image: 'sunset-bay.jpg',
    description: 'A string quartet plays from a boat while the sun goes down. Cushions and blankets are on the pier.',
    hours: [20, 22],
    inDays: 9,
    rsvp: true,
    bookinglinks: [{ name: 'Dinner first', link_type: 3, link: 101 }],
    buttonlinks: [{ name: 'Programme', link: 'https://www.example.com/concert.pdf' }],
  },
  {
    id: 721,
    title: 'Feast in the olive grove',
    category: 7,
    place: 'Garden',
    image: 'restaurant-garden-olive.jpg',
    description: 'One long table, this year’s oil, and everybody who made it.',
    hours: [18, 23],
    inDays: 16,
    price: '55 € per person',
    rsvp: true,
  },
];
