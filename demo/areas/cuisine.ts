/*
 * Finds restaurants by tag and books tables through two engines that differ in paths and reply
 * shapes but share one logic. sittingsOf works out the free seats from an area's fixed capacity
 * and the seats recorded in the session, and reserve uses it to choose an area before it records
 * the new table. As both engines read and write the same records, a table booked through one
 * lowers what the other offers.
 */
import { addMinutes, parseISO } from 'date-fns';
import type { FacilityCategory } from '../../src/app/models/node-link.ts';
import type {
  DidorazRestaurantReservationRequest,
  IhostRestaurantReservationRequest,
  RestaurantReservationReply,
} from '../../src/app/models/restaurants/restaurant-reservation.request.ts';
import type { RestaurantTagGroups } from '../../src/app/models/restaurants/restaurant-search.ts';
import type {
  IhostAvailabilityRequest,
  IhostLocation,
  RestaurantAvailability,
  RestaurantsAvailabilityRequest,
  VoucherReply,
} from '../../src/app/models/restaurants/restaurants-availability.request.ts';
import type { RestaurantsRequest } from '../../src/app/models/restaurants/restaurants.request.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import { addBooking } from '../bookings.ts';
import { guestOf, guestsOf, presentStay } from '../guests.ts';
import { categories } from '../resort/facilities.ts';
import { AREAS, type DiningArea, TAGS } from '../resort/tables.ts';
import type { Session } from '../session.ts';
import { type Area, GUEST, type ReplyOf, SECOND } from './area.ts';
import { withImages } from './resort.ts';

const DIDORAZ = `${SECOND}/ettables/api/v2`;
/** Somebody else is always quicker for the last sitting: it is offered until the guest tries to reserve it. */
const LAST_SITTING = '22:30';

/** The seats that have been taken in this session, by a booking of the guest or, without one, by somebody else. */
interface Taken {
  /**
   * A key made by sittingKey: area, day and time together.
   */
  readonly sitting: string;
  readonly seats: number;
  /**
   * Holds the booking itself, not a copy of its status. When the booking is cancelled its seats
   * count as free again, with no change to this list.
   */
  readonly booking?: { readonly status: string };
}

const takenIn = (session: Session) => session.of<Taken[]>('tables', () => []);
const sittingKey = (area: DiningArea, day: string, time: string) => `${area.id} ${day} ${time}`;

/** An area's sittings that are still to come on a day, each with its free seats. */
const sittingsOf = (session: Session, area: DiningArea, day: string) =>
  area.times.split(' ').flatMap((entry) => {
    // The first five characters are the time, and a trailing "!" marks a sitting as full: "19:30!"
    // is shown at 19:30 with no free seats.
    const time = entry.slice(0, 5);
    const start = parseISO(`${day}T${time}`);
    // Written as a negation so that an unreadable day is dropped too: any comparison with an
    // invalid date is false.
    if (!(start > new Date())) return [];
    const taken = takenIn(session)
      .filter(({ sitting, booking }) => sitting === sittingKey(area, day, time) && booking?.status !== 'cancelled')
      .reduce((sum, { seats }) => sum + seats, 0);
    // Every try for the last sitting records the area's full capacity again, so the sum can exceed
    // it. With 20 seats and two tries, 20 - 40 becomes 0 instead of -20.
    return [{ time, free: entry.endsWith('!') ? 0 : Math.max(0, area.seats - taken) }];
  });

/**
 * The message is JSON inside a JSON string, so the reader has to parse exceptionMessage once more.
 */
const refusal = (message: string): RestaurantReservationReply => ({ exceptionMessage: JSON.stringify({ message }) });

/** Seats a party at "yyyy-MM-dd HH:mm" in the first of the areas that has room, and adds the table to the guest's bookings. */
const reserve = (session: Session, provider: 'didoraz' | 'iHost', areas: readonly DiningArea[], when: string, persons: number) => {
  // Comes first, so a request without a guest records no seats.
  if (!guestOf(session)) return refusal('Please log in again.');
  // Cut by position, so the character between day and time may be a space or a "T".
  const [day, time] = [when.slice(0, 10), when.slice(11, 16)];
  // Has to run before the search for a free area, which then finds none. These entries carry no
  // booking, so no cancellation frees them.
  if (time === LAST_SITTING) takenIn(session).push(...areas.map((area) => ({ sitting: sittingKey(area, day, time), seats: area.seats })));
  // The whole party must fit into one area; it is never split. The order of the areas decides
  // which one is tried first.
  const area = areas.find((one) => sittingsOf(session, one, day).some((sitting) => sitting.time === time && sitting.free >= persons));
  // If no area was found the id compared is undefined and no restaurant matches, so the next line
  // refuses both cases.
  const restaurant = categories.flatMap(({ facilities }) => facilities).find(({ id }) => id === area?.restaurant);
  if (!area || !restaurant) return refusal('This table has just been taken. Please choose another time.');

  const start = parseISO(`${day}T${time}`);
  // Periods count from 1, so period 3 gives "Dinner". The table is held for 90 minutes: from 20:00
  // to 21:30.
  const booking = addBooking(session, {
    provider,
    title: `${['Breakfast', 'Lunch', 'Dinner'][area.period - 1]} at ${restaurant.name}`,
    place: restaurant.name,
    start,
    end: addMinutes(start, 90),
    persons,
    entity: { id: restaurant.id, type: 'RESTAURANT', image: restaurant.image ?? '' },
  });
  takenIn(session).push({ sitting: sittingKey(area, day, time), seats: persons, booking });
  // An empty object means success for didoraz, since only a refusal has an exceptionMessage.
  return provider === 'iHost' ? { reservationId: booking.id } : {};
};

/** Tags of one group widen the search; each further group narrows it. */
const hasTags = (restaurant: number, filters: readonly number[]): boolean =>
  Object.values(TAGS).every((group) => {
    // A group with nothing ticked places no condition, so an empty filter list lets every
    // restaurant through.
    const ticked = group.filter(([tagId]) => filters.includes(tagId));
    return !ticked.length || ticked.some(([, , restaurants]) => restaurants.includes(restaurant));
  });

/** The restaurant finder, and the two table engines. */
export const cuisine: Area = (server) => {
  server.get(`${GUEST}/public/entityTag/v1/restaurant/show.json`, (c) => {
    // Sends only the id and name of each tag; the list of restaurants behind it is used by hasTags
    // alone.
    const groups = Object.entries(TAGS).map(([group, tags]) => [group, tags.map(([tagId, name]) => ({ tagId, name }))] as const);
    return c.json(Object.fromEntries(groups) satisfies RestaurantTagGroups);
  });
  server.post(`${GUEST}/public/facilityinfo/filtered/facilitycategory/:id/show.json`, async (c) => {
    const { filters = [] } = await c.req.json<Partial<RestaurantsRequest>>();
    const category = categories.find(({ id }) => id === Number(c.req.param('id')));
    const facilities = category?.facilities.filter(({ id }) => hasTags(id, filters)) ?? [];
    // The filtered list goes into a copy, so the shared category keeps all its facilities for the
    // next search. An unknown category leaves result undefined.
    const result = category && withImages(c.req.param('property'), { ...category, facilities });
    return c.json({ result } satisfies ResultOf<FacilityCategory | undefined>);
  });

  server.post(`${SECOND}/users/update`, async (c) => {
    const { mobile } = await c.req.json<{ mobile?: string }>();
    const [guests, guest] = [guestsOf(c.get('session')), guestOf(c.get('session'))];
    // Puts a changed copy in the guest's place in the list. Code that still holds the earlier
    // object goes on seeing the old number.
    if (guest && mobile) guests[guests.indexOf(guest)] = { ...guest, mobile };
    return c.json({ status: { code: guest && mobile ? 1 : 0 } } satisfies ReplyOf<GuestRecords['updateUserInfo']>);
  });

  server.get(`${DIDORAZ}/Availability/VoucherFromReservationId/:id{.*}`, (c) => {
    const guest = guestOf(c.get('session'));
    const stay = guest && presentStay(guest);
    // The voucher comes from the present stay in the session, not from the id in the path:
    // reservation 12 gives 700012.
    return c.json((stay ? { voucher: 700000 + stay.reservationId } : { msg: 'Roomreservation not found.' }) satisfies VoucherReply);
  });
  server.post(`${DIDORAZ}/Availability/Search/:key{.*}`, async (c) => {
    const { date, restaurantId, servingPeriodIds } = await c.req.json<RestaurantsAvailabilityRequest>();
    const day = date.slice(0, 10);
    const entry = (area: DiningArea): RestaurantAvailability => ({
      restaurantId: area.restaurant,
      resortId: 1,
      areaId: area.id,
      servingPeriodId: area.period,
      ruleId: 40 + area.id,
      sittings: sittingsOf(c.get('session'), area, day).map(({ time, free }) => ({
        dateTimeFrom: `${day}T${time}:00`,
        availableGuests: free,
      })),
    });
    // A missing restaurant or period list sets no limit, but an empty period list matches no area.
    const areas = AREAS.filter(
      ({ restaurant, period }) => (restaurantId ?? restaurant) === restaurant && (servingPeriodIds?.includes(period) ?? true),
    );
    return c.json(areas.map(entry));
  });
  server.post(`${DIDORAZ}/didoraz/Reservations`, async (c) => {
    const { restaurantId, areaId, reservationDateTime, adults, children, babyChair } =
      await c.req.json<DidorazRestaurantReservationRequest>();
    // Area and restaurant have to belong together. If they don't, the list is empty and reserve
    // refuses.
    const areas = AREAS.filter(({ id, restaurant }) => id === areaId && restaurant === restaurantId);
    // A baby chair takes a seat like anyone else: two adults, one child and one chair need four.
    return c.json(reserve(c.get('session'), 'didoraz', areas, reservationDateTime, adults + (children ?? 0) + (babyChair ?? 0)));
  });

  server.post(`${GUEST}/ihost/restaurant/availability`, async (c) => {
    const { restaurantId, dateTime, covers } = await c.req.json<IhostAvailabilityRequest>();
    // Slots are numbered after past sittings have been dropped, so the second slot still open in
    // area 3 has the table name T31. A slot is available only if the whole party fits.
    const location = (area: DiningArea): IhostLocation => ({
      id: area.id,
      name: JSON.stringify(area.names),
      hidden: !!area.hidden,
      slots: sittingsOf(c.get('session'), area, dateTime.slice(0, 10)).map(({ time, free }, i) => ({
        time,
        available: free >= covers,
        tableName: `T${area.id}${i}`,
      })),
    });
    return c.json(AREAS.filter(({ restaurant }) => restaurant === Number(restaurantId)).map(location));
  });
  server.post(`${GUEST}/ihost/booking/create`, async (c) => {
    const { restaurantId, categoryInfo, selectedTime, covers } = await c.req.json<IhostRestaurantReservationRequest>();
    // Without a chosen area all areas of the restaurant stay in play, and reserve takes the first
    // with enough room.
    const areas = AREAS.filter(({ id, restaurant }) => restaurant === restaurantId && id === (categoryInfo?.id ?? id));
    return c.json(reserve(c.get('session'), 'iHost', areas, selectedTime, covers));
  });
};
