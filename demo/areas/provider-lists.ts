/*
 * Presents the demo's bookings as a range of external booking providers would, so that one store
 * of bookings can feed many differently shaped lists. A list route takes a provider's bookings
 * through heldBy and maps them with that provider's entry function, which renames fields, formats
 * dates and translates the status. A cancel route reads the id that the client sends, passes it to
 * cancel and words the outcome in the provider's manner. The bookings are reached through the
 * session, so a list fetched after a cancellation reads the current state.
 */
import { lightFormat, subDays } from 'date-fns';
import type { Context } from 'hono';
import type {
  ActivityBookingRecord,
  AlenoReservation,
  IhostReservation,
  MindbodyVisitRecord,
  MorvayneActivityRecord,
  RestaurantBookingRecord,
  SpaHistoryEntry,
  VidaZeduroCancelation,
  VidaZeduroTransactionRecord,
} from '../../src/app/models/my-bookings/provider-bookings.ts';
import type { DidorazReservation, ExternalCustomerIds } from '../../src/app/models/restaurants/didoraz-reservation.ts';
import type { ResultOf } from '../../src/app/models/result-envelope.ts';
import type { Booking, Provider } from '../booking.ts';
import { bookingsAt, cancelBooking } from '../bookings.ts';
import { clockTime } from '../clock.ts';
import { activeStay, dateOf, guestOf } from '../guests.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST, SECOND } from './area.ts';

const MINUTES = 'yyyy-MM-dd HH:mm';
const NOT_FOUND = 'We could not find this booking.';

export const orderIdOf = ({ id }: Booking): string => `T-${id}`;

/** A provider's word for a booking's status. */
const statusOf = <T>({ status }: Booking, confirmed: T, cancelled: T, pending = confirmed): T =>
  ({ confirmed, cancelled, pending, proposed: pending })[status];

/**
 * The third word matters: without it, statusOf reports pending and proposed bookings with the
 * confirmed word, as it does for Aleno, where they read 'reserved'.
 */
const scriptStatus = (booking: Booking) => statusOf(booking, 'confirmed', 'cancelled', 'pending');

const alenoEntry = (booking: Booking): AlenoReservation => ({
  reservationId: booking.id,
  restaurantName: booking.place ?? booking.title,
  selectedDate: lightFormat(booking.start, MINUTES),
  status: statusOf(booking, 'reserved', 'canceled'),
});

/**
 * The cancel route types its request body by this function's result, so renaming a field here
 * affects what is read there.
 */
const ihostDetails = (booking: Booking) =>
  ({
    reservationId: booking.id,
    reservationName: booking.place ?? booking.title,
    arrivalTime: lightFormat(booking.start, MINUTES),
    reservationsStatus: statusOf(booking, 'Upcoming', 'Cancelled', 'NotConfirmed'),
  }) as const;

/** Didoraz marks the restaurant's clock time as UTC. */
const didorazEntry = (booking: Booking): DidorazReservation & { readonly covers?: number } => ({
  id: booking.id,
  status: statusOf(booking, 1, -1),
  reservationDateTime: `${clockTime(booking.start)}Z`,
  restaurantName: booking.place ?? booking.title,
  restaurantId: booking.entity?.id,
  covers: booking.persons,
});

/**
 * Some values are derived to fill the record: a booking without an end finishes when it starts,
 * and the creation time is seven days before the start. The total is text with two decimals, so 45
 * becomes '45.00' and a missing price '0.00'.
 */
const restaurantEntry = (booking: Booking): RestaurantBookingRecord => ({
  id: booking.id,
  status: scriptStatus(booking),
  restaurant_name: booking.place ?? booking.title,
  people: booking.persons,
  dt: clockTime(booking.start),
  dt_to: clockTime(booking.end ?? booking.start),
  created: clockTime(subDays(booking.start, 7)),
  total: (booking.price ?? 0).toFixed(2),
  payment_method: 'Room charge',
});

/**
 * A booking becomes a single slot that carries only the start's date; an end after midnight shows
 * as a time without its day.
 */
const timeSlotEntry = (booking: Booking): ActivityBookingRecord => ({
  booking_id: booking.id,
  booking_status: scriptStatus(booking),
  booking_price: `€${(booking.price ?? 0).toFixed(2)}`,
  calendar: booking.title,
  slots: [
    {
      booking_date: dateOf(booking.start),
      start_time: lightFormat(booking.start, 'HH:mm'),
      end_time: lightFormat(booking.end ?? booking.start, 'HH:mm'),
    },
  ],
});

/**
 * This record has no field for the status, which is why the history route leaves out cancelled
 * bookings before mapping.
 */
const mindbodyEntry = ({ id, title, start, place }: Booking): MindbodyVisitRecord => ({
  AppointmentID: id,
  Name: title,
  StartDateTime: clockTime(start),
  Staff: { Name: place },
});

const vidaZeduroEntry = (booking: Booking): VidaZeduroTransactionRecord => ({
  transaction_id: orderIdOf(booking),
  product: { name: booking.title },
  bookings: [
    {
      id: booking.id,
      date: lightFormat(booking.start, 'dd-MM-yyyy'),
      time: lightFormat(booking.start, 'HH:mm:ss'),
      flag: { name: statusOf(booking, 'Confirmed', 'Cancelled', 'Pending') },
    },
  ],
});

/** Morvayne counts the property's clock time as UTC. */
const morvayneEntry = (booking: Booking): MorvayneActivityRecord => ({
  id: booking.id,
  event_name: booking.title,
  service_name: booking.place,
  rdate: Date.parse(`${clockTime(booking.start)}Z`) / 1000,
  status: statusOf(booking, 1, 0),
});

const spaEntry = (booking: Booking): SpaHistoryEntry => ({
  treatmentName: booking.title,
  appointmentDateTime: lightFormat(booking.start, 'dd/MM/yyyy HH:mm'),
  status: statusOf(booking, 'Active', 'Cancelled'),
});

const heldBy = (c: Context<Demo>, provider: Provider) => bookingsAt(c.get('session'), provider);
/**
 * The id is unknown because it may arrive as text from a path or query, or as whatever a JSON body
 * holds. The result is truthy only if a booking was cancelled; the routes choose their wording by
 * it.
 */
const cancel = (c: Context<Demo>, provider: Provider, id: unknown) => cancelBooking(c.get('session'), provider, id);

/** The external providers' lists of the guest's bookings, each in its own format, and their cancellations. */
export const providerLists: Area = (server) => {
  server.get(`${GUEST}/aleno/reservations/:email`, (c) => c.json(heldBy(c, 'aleno').map(alenoEntry)));
  // Both outcomes are sent as HTTP 200, so the message alone tells them apart.
  server.post(`${GUEST}/aleno/cancelation`, async (c) => {
    const { reservationId } = await c.req.json<AlenoReservation>();
    return c.json({ message: cancel(c, 'aleno', reservationId) ? 'We have cancelled your table.' : NOT_FOUND });
  });

  server.post(`${GUEST}/ihost/reservations`, (c) => {
    // The empty object keeps the destructuring from throwing when nobody is logged in; the names
    // are then missing from the reply.
    const { name, surname } = guestOf(c.get('session')) ?? {};
    const entry = (booking: Booking): IhostReservation => ({
      reservationDetails: ihostDetails(booking),
      customerDetails: { name, surname },
    });
    return c.json({ reservations: heldBy(c, 'iHost').map(entry) });
  });
  server.post(`${GUEST}/ihost/booking/cancelation`, async (c) => {
    const { reservationDetails: details } = await c.req.json<{ reservationDetails?: ReturnType<typeof ihostDetails> }>();
    // The client cancels by sending the reservation back with its status set to 'Cancelled'. The
    // status is tested first because cancel changes the booking: with 'Upcoming', nothing is
    // touched and the reply is that the booking wasn't found.
    const isCancelled = details?.reservationsStatus === 'Cancelled' && cancel(c, 'iHost', details.reservationId);
    return c.json({ ErrorDescription: isCancelled ? 'We have released your table.' : NOT_FOUND });
  });

  // Two paths give the same list. It comes from the session, whatever customer id the path has.
  for (const service of ['Reservations', 'didoraz/Reservations']) {
    server.get(`${SECOND}/ettables/api/v2/${service}/Customer/:id`, (c) => c.json(heldBy(c, 'didoraz').map(didorazEntry)));
  }
  // An update serves only to cancel: status -1 cancels the booking and echoes the body, while
  // another status, or an id that can't be cancelled, gives a 404.
  server.put(`${SECOND}/ettables/api/v2/Reservations/:id`, async (c) => {
    const reservation = await c.req.json<DidorazReservation>();
    return reservation.status === -1 && cancel(c, 'didoraz', c.req.param('id')) ? c.json(reservation) : c.json({ message: NOT_FOUND }, 404);
  });
  // The external id is the path's id with a D in front, so 42 gives 'D42'. Without a guest or an
  // active stay, the reservation id is an empty string, not absent.
  server.get(`${SECOND}/ettables/customerExternalIds/:id/:hotel`, (c) => {
    const guest = guestOf(c.get('session'));
    const result = { foreignReservationId: (guest && activeStay(guest)?.reservationId) ?? '', didorazExternal: `D${c.req.param('id')}` };
    return c.json({ result } satisfies ResultOf<ExternalCustomerIds>);
  });

  // Each script has one address for two jobs: the action in the query selects cancelling, and with
  // another action or none the bookings are listed.
  for (const [script, provider, entry] of [
    ['restaurantbookingproxy', 'restaurantBookings', restaurantEntry],
    ['timeslotsproxy', 'timeslots', timeSlotEntry],
  ] as const) {
    server.get(`${SECOND}/${script}/`, (c) =>
      c.req.query('action') === 'pjActionCancelBooking'
        ? c.json({ status: cancel(c, provider, c.req.query('bookingId')) ? 'OK' : 'ERR' })
        : c.json({ data: heldBy(c, provider).map((booking) => entry(booking)) }),
    );
  }

  server.post(`${GUEST}/gethistoryappointments`, (c) => {
    // A cancelled visit would look like a valid one in the list, as the entry can't show its
    // status. Pending visits stay in.
    const visits = heldBy(c, 'mindbody').filter(({ status }) => status !== 'cancelled');
    return c.json({ data: { Visits: { Visit: visits.map(mindbodyEntry) } } });
  });
  server.post(`${GUEST}/cancelappointment`, async (c) => {
    const { appointmentid } = await c.req.json<{ appointmentid?: number }>();
    return c.json({ success: cancel(c, 'mindbody', appointmentid) });
  });

  server.post(`${GUEST}/vidazeduro/reservations`, (c) => c.json({ data: heldBy(c, 'vidaZeduro').map(vidaZeduroEntry) }));
  server.post(`${GUEST}/vidazeduro/booking/cancelation`, async (c) => {
    const { bookingId } = await c.req.json<VidaZeduroCancelation>();
    const isCancelled = cancel(c, 'vidaZeduro', bookingId);
    return c.json(isCancelled ? { status: 'OK', message: 'We have cancelled your activity.' } : { status: 'ERROR', message: NOT_FOUND });
  });

  server.get(`${GUEST}/morvayne/reservation/history/:origin`, (c) => c.json({ result: heldBy(c, 'morvayne').map(morvayneEntry) }));
  server.get(`${GUEST}/morvayne/reservation/cancel/:origin/:id`, (c) => c.json({ success: cancel(c, 'morvayne', c.req.param('id')) }));
  // The reply is a bare array, as for Aleno, with no envelope around it.
  server.get(`${GUEST}/merrowe/gethistory`, (c) => c.json(heldBy(c, 'merrowe').map(spaEntry)));
};
