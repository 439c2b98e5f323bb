/*
 * Serves the online check-in wizards: the form's field descriptions, the look-up of a reservation
 * by number and surname, and two ways to submit. Both submissions end in checkInOnce, which keeps
 * the numbers already checked in as a set in the session. A booking submitted through one wizard
 * is therefore refused by the other.
 */
import type { Context } from 'hono';
import type {
  CheckInFormFields,
  CheckInGuest,
  CheckInLookup,
  CheckInReply,
  FastCheckInLookupReply,
  FastCheckInRequest,
  NpCheckInRequest,
} from '../../src/app/models/check-in/fast-check-in.ts';
import { type Guest, guestsOf } from '../guests.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST } from './area.ts';

const required = (title: string) => ({ title, required: true });
const optional = (title: string) => ({ title, required: false });

/**
 * The prefix keeps the field names of the three documents apart: 'pass' gives passNumber,
 * passExpiration and passPhoto.
 */
const travelDocument = (title: string, prefix: string) => ({
  title,
  fields: {
    [`${prefix}Number`]: required('Document number'),
    [`${prefix}Expiration`]: required('Valid until'),
    [`${prefix}Photo`]: optional('Photo of the document'),
  },
});

/**
 * The travel document as a whole is marked optional, while number and expiry are marked required
 * within each kind of document.
 */
const FORM_FIELDS: CheckInFormFields = {
  firstName: required('First name'),
  lastName: required('Last name'),
  gender: optional('Gender'),
  phone: optional('Phone'),
  street: optional('Street and number'),
  countryCode: optional('Country of residence'),
  nationalityCode: optional('Nationality'),
  birthday: optional('Date of birth'),
  email: required('E-mail address'),
  document: {
    ...optional('Travel document'),
    options: {
      passport: travelDocument('Passport', 'pass'),
      idCard: travelDocument('ID card', 'id'),
      dlCard: travelDocument('Driving licence', 'dl'),
    },
  },
};

/** Whoever booked, and a companion of whom only the name is known. */
const partyOf = ({ customerId, name, surname, gender, mobile, email }: Guest): CheckInGuest[] => [
  { guestID: customerId, isMaster: true, firstName: name, lastName: surname, gender: gender.toLowerCase(), phone: mobile, email },
  { guestID: `${customerId}-2`, isMaster: false, firstName: 'Maja', lastName: surname, email: '' },
];

/**
 * Used for a failed look-up and for a repeated check-in, so the client meets one shape of error.
 */
const refusal = (message: string): CheckInReply => ({ status: 'Error', message });

/** A booking is checked in once, by whichever wizard. A stay given by its dates has no number. */
const checkInOnce = (c: Context<Demo>, confirmationNumber = ''): Response => {
  const checkedIn = c.get('session').of('checked in', () => new Set<string>());
  // Normalised so that " ab12 " and "AB12" count as the same booking.
  const number = confirmationNumber.trim().toUpperCase();
  if (checkedIn.has(number)) return c.json(refusal('This booking is checked in already.'));
  // An empty number isn't recorded. Otherwise the first stay given by its dates would block every
  // later one.
  if (number) checkedIn.add(number);
  return c.json({ status: 'OK' } satisfies CheckInReply);
};

/** The online check-ins. */
export const checkIn: Area = (server) => {
  server.get(`${GUEST}/public/fastcheckin/jsonform/:id/:language`, (c) => c.json(FORM_FIELDS));

  server.post(`${GUEST}/public/gcloudfastcheckin/api/get-reservation`, async (c) => {
    const { confirmationNumber, lastName } = await c.req.json<CheckInLookup>();
    const guest = guestsOf(c.get('session')).find(({ surname }) => surname.toLowerCase() === lastName.trim().toLowerCase());
    // Only the typed number is put in upper case, so stored confirmations have to be in upper case
    // to match.
    const stay = guest?.reservations.find(({ confirmation }) => confirmation === confirmationNumber.trim().toUpperCase());
    // One message for both cases: an unknown surname, or a number that isn't among that guest's
    // reservations.
    if (!guest || !stay) return c.json(refusal('We can’t find a booking with this number and name.'));
    return c.json({
      resID: stay.reservationId,
      arrival: stay.checkInDate,
      departure: stay.checkOutDate,
      confirmationNumber: stay.confirmation,
      people: stay.adults,
      children: stay.children,
      guestInfos: partyOf(guest),
    } satisfies FastCheckInLookupReply);
  });

  // The number goes through toString because checkInOnce trims text. If it is missing, undefined
  // selects the default of an empty string.
  server.post(`${GUEST}/public/gcloudfastcheckin/api/submit`, async (c) =>
    checkInOnce(c, (await c.req.json<FastCheckInRequest>()).reservation.confirmationNumber?.toString()),
  );

  server.post(`${GUEST}/public/fastcheckin/npCheckin/:facility`, async (c) =>
    checkInOnce(c, (await c.req.json<NpCheckInRequest>()).reservationNumber),
  );
};
