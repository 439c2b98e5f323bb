/*
 * Offers times for facilities, spa, golf and treatments, and books them into the guest's session.
 * Each of the four areas pairs a route that lists times with one that books, and the lists share
 * stillToCome, which drops the times already past. The booking routes go through book, which
 * checks the guest, the time and double bookings before it stores anything. Times travel as text:
 * a list hands them out, and the booking route parses what comes back.
 */
import { addMinutes, format, isFuture, parseISO } from 'date-fns';
import type { Context } from 'hono';
import type { AppointmentReply, AppointmentRequest, AppointmentsReply, AppointmentsRequest } from '../../src/app/models/appointment.ts';
import type {
  AvailableTime,
  GolfManagerAvailabilityRequest,
  GolfManagerReservationRequest,
  MervanaSpaAvailabilityRequest,
  MervanaSpaReservationRequest,
  SpaOption,
  SpaTimePeriod,
} from '../../src/app/models/booking-engine/slots.ts';
import type { DefaultBookingRequest } from '../../src/app/models/default-booking.request.ts';
import type { ResultEnvelope, ResultOf } from '../../src/app/models/result-envelope.ts';
import type { NewBooking } from '../booking.ts';
import { addBooking, bookingsOf } from '../bookings.ts';
import { guestOf } from '../guests.ts';
import { categories } from '../resort/facilities.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST } from './area.ts';

interface Timetable {
  /**
   * Times as "HH:mm" with one space between them; stillToCome splits on that space and puts each
   * time after the date.
   */
  readonly times: string;
  /** Weekdays, with Sunday as 0. */
  readonly closed?: readonly number[];
}

/** By facility id, else by booking type. */
const TIMETABLES: Readonly<Record<string, Timetable>> = {
  restaurant: { times: '19:00 19:30 20:00 20:30 21:00 21:30' },
  spa: { times: '10:00 11:30 14:00 15:30 17:00' },
  other: { times: '10:00 15:00' },
  102: { times: '12:30 13:00 13:30 14:00 14:30' },
  103: { times: '19:30 21:00' },
  301: { times: '07:00' },
  304: { times: '08:00 09:00 10:00 17:00 18:00 19:00 20:00' },
  401: { times: '09:30', closed: [0, 2, 4, 6] },
  402: { times: '15:00', closed: [0, 1, 3, 4, 5] },
};

/** How a reservation shows in the itinerary, and the system at which it is cancelled there. */
const KINDS = {
  restaurant: { type: 'RESTAURANT', alsoAt: 'didoraz' },
  spa: { type: 'SPA', alsoAt: undefined },
  other: { type: 'FACILITY', alsoAt: 'vidaZeduro' },
} as const;

const SPA_PERIODS = [
  { id: 1, description: 'Morning', timeFrom: '09:00', times: '09:00 10:00 11:00' },
  { id: 2, description: 'Afternoon', timeFrom: '13:00', times: '13:00 14:00 15:00 16:00' },
  { id: 3, description: 'Evening', timeFrom: '17:00', times: '17:00 18:00 19:00' },
];
const SPA_OPTIONS: readonly SpaOption[] = [
  { id: 1, defaultSelection: false },
  { id: 3, defaultSelection: true },
];
const TEE_TIMES = '08:00 08:40 09:20 10:00 10:40 14:00 14:40 15:20';
const THERAPISTS = [
  { Staff: { ID: 31, FirstName: 'Eleni', LastName: 'Vrana' }, Location: { ID: 1 }, times: '09:00 11:00 15:00' },
  { Staff: { ID: 32, FirstName: 'Marina', LastName: 'Keller' }, Location: { ID: 2 }, times: '10:30 14:00 17:30' },
];

/**
 * The shared refusal for a time that isn't offered, is past or is already held, and for a visitor
 * who isn't a guest.
 */
const GONE = { result: { nor: '0', msg: 'This time has just been taken. Please choose another one.' } } satisfies ResultEnvelope;

const everyFacility = () => categories.flatMap((category) => category.facilities);
/**
 * The value goes through Number, so that 102 and "102" find the same facility. An undefined value
 * becomes NaN and finds none.
 */
const facilityBy = (key: 'id' | 'bookatableId', value: unknown) => everyFacility().find((facility) => facility[key] === Number(value));

/** Those of some times that are still to come on the day that a text begins with. */
const stillToCome = (date: string, times: string): string[] =>
  times.split(' ').filter((time) => isFuture(parseISO(`${date.slice(0, 10)}T${time}`)));

const timesOf = (facilityId: unknown, date: string): string[] => {
  const { id = 0, bookingType = '' } = facilityBy('id', facilityId) ?? {};
  // The facility's own row goes before that of its type. For 401 this gives 09:30 on Monday,
  // Wednesday and Friday, as days 0, 2, 4 and 6 are closed.
  const timetable = TIMETABLES[id] ?? TIMETABLES[bookingType];
  return !timetable || timetable.closed?.includes(parseISO(date).getDay()) ? [] : stillToCome(date, timetable.times);
};

/** Books an hour, unless it is past or the guest already holds it. */
const book = (c: Context<Demo>, time: string | undefined, booking: Omit<NewBooking, 'start'>): boolean => {
  // A missing time parses to an invalid date, which isFuture rejects below, so it needs no check
  // of its own.
  const [session, start] = [c.get('session'), parseISO(time ?? '')];
  // A booking counts as held when title and start are both the same; a cancelled one leaves its
  // time free again. Two different titles at the same hour don't block each other.
  const isHeld = bookingsOf(session).some(
    (held) => held.title === booking.title && held.status !== 'cancelled' && held.start.getTime() === start.getTime(),
  );
  // addBooking stands last, so that the short circuit stores nothing when a check fails. A start
  // of 19:30 ends at 20:30.
  return !!guestOf(session) && isFuture(start) && !isHeld && !!addBooking(session, { ...booking, start, end: addMinutes(start, 60) });
};

const reservations: Area = (server) => {
  server.post(`${GUEST}/facility/v2/timetable.json`, async (c) => {
    const { id, date } = await c.req.json<{ id: number; date: string }>();
    return c.json({ result: timesOf(id, date) } satisfies ResultOf<string[]>);
  });

  server.post(`${GUEST}/reservation/v4/receive.json`, async (c) => {
    const { product, date, people, children, infants } = await c.req.json<DefaultBookingRequest>();
    const facility = facilityBy('id', product);
    // The timetable is asked again, since a time can pass between the list and the booking. From
    // "2030-05-01 19:30" the slice leaves "19:30", which must equal a listed time exactly; with
    // seconds it would be refused.
    if (!facility || !timesOf(product, date).includes(date.slice(11))) return c.json(GONE);
    // The cast checks nothing at run time: a facility with a timetable must have a bookingType
    // that KINDS knows, or the destructuring throws.
    const { type, alsoAt } = KINDS[facility.bookingType as keyof typeof KINDS];
    // The three counts are turned into numbers first, as text would be joined: "2" + "1" gives
    // "21".
    const isBooked = book(c, date, {
      provider: 'property',
      alsoAt,
      title: facility.name,
      persons: Number(people) + Number(children) + Number(infants),
      entity: { id: facility.id, type, image: facility.image ?? '' },
    });
    const msg = `Thank you. ${facility.name} is booked for you on ${format(parseISO(date), 'EEEE, d MMMM, HH:mm')}.`;
    return c.json(isBooked ? ({ result: { nor: '1', msg } } satisfies ResultEnvelope) : GONE);
  });
};

const spaSlots: Area = (server) => {
  const spa = `${GUEST}/didoraz/mervana`;
  server.get(`${spa}/timeperiods`, (c) =>
    c.json(SPA_PERIODS.map(({ id, description, timeFrom }): SpaTimePeriod => ({ id, description, timeFrom }))),
  );
  for (const options of ['genders', 'stages']) server.get(`${spa}/${options}`, (c) => c.json(SPA_OPTIONS));

  server.post(`${spa}/availability`, async (c) => {
    const { date, timePeriodId, numberOfPeople } = await c.req.json<MervanaSpaAvailabilityRequest>();
    const times = stillToCome(date, SPA_PERIODS.find(({ id }) => id === timePeriodId)?.times ?? '');
    // The party size travels with each slot, because the booking route reads it back from the slot
    // that the guest chose.
    return c.json(times.map((time) => ({ localizedDateFromTime: `${date.slice(0, 10)}T${time}:00`, numberOfPeople })));
  });
  server.post(`${spa}/appointment/book`, async (c) => {
    const { availability } = await c.req.json<MervanaSpaReservationRequest & { availability: { numberOfPeople?: number } }>();
    const isBooked = book(c, availability.localizedDateFromTime, {
      provider: 'property',
      title: 'Mervana Spa',
      persons: availability.numberOfPeople,
      entity: { id: 221, type: 'SPA', image: 'spa-hammam.jpg' },
    });
    return c.json(isBooked ? { success: true } : GONE);
  });
};

const teeTimes: Area = (server) => {
  server.post(`${GUEST}/golfclubmanager/availability`, async (c) => {
    const { date, idResource } = await c.req.json<GolfManagerAvailabilityRequest>();
    // idResource is compared with a facility's bookatableId, not its id; one that matches no
    // facility gets no times.
    const times = facilityBy('bookatableId', idResource) ? stillToCome(date, TEE_TIMES) : [];
    return c.json(
      times.map((time): AvailableTime => {
        const start = `${date.slice(0, 10)}T${time}:00`;
        return { localizedDateFromTime: start, types: [{ idType: 9, start, idResource: Number(idResource) }] };
      }),
    );
  });
  server.post(`${GUEST}/golfclubmanager/bookSlot`, async (c) => {
    // One element per player, so the length is the number of persons. The first player's start
    // stands for the whole party; an empty list has none and is refused.
    const players = await c.req.json<GolfManagerReservationRequest[]>();
    const isBooked = book(c, players[0]?.start, {
      provider: 'golfClubManager',
      alsoAt: 'property',
      title: 'Tee time',
      persons: players.length,
      entity: { id: 305, type: 'FACILITY', image: 'golf-sea.jpg' },
    });
    return c.json(isBooked ? { success: true } : GONE);
  });
};

const mindbody: Area = (server) => {
  server.post(`${GUEST}/getappointments`, async (c) => {
    const { date, sessionid } = await c.req.json<AppointmentsRequest>();
    // Swaps each therapist's full list of times for those still to come. A therapist whose times
    // are past stays in the reply, with an empty list.
    const data = THERAPISTS.map(({ times, ...member }) => ({ ...member, available: stillToCome(date, times) }));
    const isOffered = facilityBy('bookatableId', sessionid) && data.some(({ available }) => available.length);
    // In these replies nor is a number, and 0 means success; in the reservation replies above "1"
    // does.
    const refusal = { nor: 1, message: 'Nobody is free for this treatment on that day. Please try another one.' };
    return c.json((isOffered ? { nor: 0, selectedDate: date, data } : refusal) satisfies AppointmentsReply);
  });
  server.post(`${GUEST}/bookappointment`, async (c) => {
    const { sessionid, staffid, date, timeslot } = await c.req.json<AppointmentRequest>();
    const treatment = facilityBy('bookatableId', sessionid);
    const isBooked =
      treatment &&
      book(c, `${date}T${timeslot}`, {
        provider: 'mindbody',
        title: treatment.name,
        place: THERAPISTS.find(({ Staff }) => Staff.ID === staffid)?.Staff.FirstName,
        persons: 1,
        entity: { id: treatment.id, type: 'SPA', image: treatment.image ?? '' },
      });
    return c.json({ nor: isBooked ? 0 : 1 } satisfies AppointmentReply);
  });
};

/** Reservations of facilities, the slots of spa and golf, and Mindbody's appointments. */
export const facilities: Area = (server) => [reservations, spaSlots, teeTimes, mindbody].forEach((area) => area(server));
