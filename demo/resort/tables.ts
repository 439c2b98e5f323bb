import type { BannerLink } from '../../src/app/models/banner-link.ts';
import type { FacilityRecord } from '../../src/app/models/facility-record.ts';
import type { NodeLink } from '../../src/app/models/node-link.ts';
import { environmentOf, setOf } from './sets.ts';

const RESTAURANTS = 1;
const THALASSA = 101;
const OLIVE_PRESS = 102;
const KUMO = 103;
const SALT_BAR = 104;

/** The nodes that the sets' restaurant lists name. */
export const cuisineLinks: readonly NodeLink[] = [171, 322].map((node) => ({
  node,
  productType: 'facilitycategory',
  product: RESTAURANTS,
}));

/** The restaurant finder's tags by group, each with its id and its restaurants. */
export const TAGS: Readonly<Record<string, readonly (readonly [tagId: number, name: string, restaurants: readonly number[]])[]>> = {
  Location: [
    [21, 'By the sea', [THALASSA, SALT_BAR]],
    [22, 'In the garden', [OLIVE_PRESS]],
    [23, 'Indoors', [THALASSA, KUMO]],
  ],
  'Cuisine Type': [
    [11, 'Seafood', [THALASSA]],
    [12, 'Greek', [THALASSA]],
    [13, 'Cretan', [OLIVE_PRESS]],
    [14, 'Vegetarian', [OLIVE_PRESS]],
    [15, 'Japanese', [KUMO]],
    [16, 'Cocktails', [SALT_BAR]],
  ],
};

/** A part of a restaurant with its seats. A time that ends in "!" is always fully booked. */
export interface DiningArea {
  readonly id: number;
  readonly restaurant: number;
  /** By language. */
  readonly names: Readonly<Record<string, string>>;
  /** 1 breakfast, 2 lunch, 3 dinner. */
  readonly period: number;
  readonly seats: number;
  readonly times: string;
  readonly hidden?: boolean;
}

export const AREAS: readonly DiningArea[] = [
  { id: 1, restaurant: THALASSA, names: { en: 'Terrace' }, period: 3, seats: 12, times: '19:00 19:30 20:00 20:30! 21:00' },
  { id: 2, restaurant: THALASSA, names: { en: 'Dining room' }, period: 3, seats: 8, times: '21:00 21:30 22:00 22:30' },
  { id: 3, restaurant: OLIVE_PRESS, names: { en: 'Garden' }, period: 1, seats: 20, times: '08:00 09:00 10:00' },
  { id: 4, restaurant: OLIVE_PRESS, names: { en: 'Garden' }, period: 2, seats: 20, times: '12:30 13:30! 14:30' },
  { id: 5, restaurant: KUMO, names: { en: 'Counter', de: 'Tresen' }, period: 3, seats: 4, times: '19:30 20:00! 20:30 21:30 22:30' },
  { id: 6, restaurant: KUMO, names: { en: 'Garden table', de: 'Gartentisch' }, period: 3, seats: 6, times: '20:00 21:00' },
  { id: 7, restaurant: KUMO, names: { en: 'Tatami room' }, period: 3, seats: 6, times: '19:30! 21:30!' },
  { id: 8, restaurant: KUMO, names: { en: 'Kitchen' }, period: 3, seats: 2, times: '22:00!', hidden: true },
];

const engineOf = (property: string, id: unknown): string | false | undefined =>
  id === THALASSA
    ? setOf(property).cuisine && 'didorazrestaurant'
    : id === KUMO && environmentOf(property).additionalBookingTypes?.iHost && 'iHostRestaurant';

/** Gives a restaurant its id at the table engines, and a booking link in place of "Book now" if the property books it through one. */
export const withTables = <R extends FacilityRecord>(property: string, facility: R): R => {
  if (!AREAS.some(({ restaurant }) => restaurant === facility.id)) return facility;
  const engine = engineOf(property, facility.id);
  const links: BannerLink[] = engine ? [{ name: 'Reserve a table', destination_type: engine, nameOfClass: 'bottom' }] : [];
  return { ...facility, foreignRestaurantId: String(facility.id), ...(engine && { bookinglinks: links, invisible: true }) };
};
