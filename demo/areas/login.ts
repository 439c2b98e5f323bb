/*
 * Answers the guest app's login, logout and profile requests from demo guests tied to the session.
 * Fetching the login form puts a fresh CSRF token in the session; a login post must bring that
 * token back together with details that match a guest, and then stores the guest's customer id and
 * the hotel's id. The profile routes ask guestOf who is logged in and adapt their reply when there
 * is nobody. The session also remembers whether the loyalty greeting has been dismissed, which the
 * current guest's reply passes on.
 */
import { randomUUID } from 'node:crypto';
import type { CurrentGuestInfo, LoginResult, LoginToken, ProfileInfo } from '../../src/app/models/login.ts';
import type { ResultEnvelope, ResultOf } from '../../src/app/models/result-envelope.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import type { SignInService } from '../../src/app/services/api/sign-in.service.ts';
import { activeStay, type Guest, guestOf, guestsOf, presentStay } from '../guests.ts';
import type { ReplyOf } from './area.ts';
import { ENGINE_CUSTOMER } from './specific-hotel-pages.ts';
import { type Area, GUEST, notLoggedIn, textPage } from './area.ts';

type Fields = Readonly<Record<string, string | undefined>>;

/**
 * Only the first value, which comes from the form, is trimmed, so stored values must not have
 * spaces around them. A field left out of the form is undefined and matches no stored text.
 */
const equalsIgnoringCase = (a: string | undefined, b: string): boolean => a?.trim().toLowerCase() === b.toLowerCase();
const byRoom = (guest: Guest, { room, surname }: Fields) =>
  equalsIgnoringCase(surname, guest.surname) && presentStay(guest)?.room === room?.trim();
/**
 * The nickname is the guest's e-mail address. The password must match exactly: capitals and outer
 * spaces count.
 */
const byName = (guest: Guest, { nickname, password }: Fields) => equalsIgnoringCase(nickname, guest.email) && password === guest.password;

/** The credential check of each login endpoint. */
const LOGINS: Readonly<Record<string, (guest: Guest, fields: Fields) => boolean>> = {
  login_room: byRoom,
  login_room_active_booking: byRoom,
  login_check: byName,
  login_form_active_booking: byName,
  login_confirmation_number: (guest, { cn, surname, email }) =>
    equalsIgnoringCase(surname, guest.surname) &&
    equalsIgnoringCase(email, guest.email) &&
    guest.reservations.some(({ confirmation }) => equalsIgnoringCase(cn, confirmation)),
  // Accepts dates that overlap a reservation, not just equal ones. For a stay from the 10th to the
  // 17th, an entry from the 12th to the 14th passes, since 12 < 17 and 10 < 14, while a check-in
  // on the 17th fails. Dates compare as text, so they need the year first and padded months and
  // days. The confirmation number counts only when it is filled in.
  login_reservation_date: (guest, { checkinDate = '', checkoutDate = '', surname, cn }) =>
    equalsIgnoringCase(surname, guest.surname) &&
    guest.reservations.some(
      ({ checkInDate, checkOutDate, confirmation }) =>
        checkinDate < checkOutDate && checkInDate < checkoutDate && (!cn || equalsIgnoringCase(cn, confirmation)),
    ),
};

/**
 * One reply serves both for unknown details and for a wrong form token, so the client can't tell
 * the two apart.
 */
const refusal = { nor: '0', msg: 'We could not find you with these details. Please check them, or ask reception.' };

/**
 * Without an active stay the spread adds nothing, so the four stay fields are absent rather than
 * empty. The form and login replies share this shape.
 */
const identityOf = (guest: Guest, hotelId: number) => {
  const stay = activeStay(guest);
  return {
    customerId: guest.customerId,
    customerType: guest.customerType,
    hotelId,
    ...(stay && {
      reservationId: stay.reservationId,
      checkin: stay.checkInDate,
      checkout: stay.checkOutDate,
      bookingNoOrigin: stay.confirmation,
    }),
  };
};

const DOCUMENTS: Readonly<Record<string, string>> = {
  'privacy-policy': 'We use your details for your stay and for nothing else, and delete them when you ask.',
  'terms-and-conditions': 'You may change or cancel what you book in this app until the day before.',
};

const WELCOME_SHOWN_KEY = 'loyalty greeting';

/** Login, logout and the logged-in guest's data. */
export const login: Area = (server) => {
  for (const [name, text] of Object.entries(DOCUMENTS)) {
    server.get(`/backend/outside/${name}`, (c) => c.html(textPage(name, `<p>${text}</p>`)));
  }

  // Each fetch replaces the token, so a form loaded earlier in the same session is refused when it
  // is posted. A guest who is logged in already gets their identity along with the token.
  server.get(`${GUEST}/login_form`, (c) => {
    const session = c.get('session');
    const guest = guestOf(session);
    const csrf = randomUUID();
    session.set('csrf', csrf);
    return c.json({
      result: {
        nor: '1',
        csrf,
        ...(guest &&
          identityOf(
            guest,
            session.of('hotelId', () => 1),
          )),
      },
    } satisfies ResultOf<LoginToken>);
  });

  for (const [path, credentialsMatch] of Object.entries(LOGINS)) {
    server.post(`${GUEST}/${path}`, async (c) => {
      const session = c.get('session');
      const fields = Object.fromEntries(new URLSearchParams(await c.req.text()));
      const guest = guestsOf(session).find((candidate) => credentialsMatch(candidate, fields));
      if (!guest || fields._csrf_token !== session.of('csrf', () => '')) return c.json({ result: refusal } satisfies ResultOf<LoginResult>);
      // Correct details aren't enough: an unverified guest gets '3' before anything is written to
      // the session, so the login state stays as it was.
      if (!guest.verified) {
        return c.json({
          result: { nor: '3', msg: 'Please confirm your e-mail address first.', customerEmail: btoa(guest.email) },
        } satisfies ResultOf<LoginResult>);
      }
      session.set('login', guest.customerId);
      session.set('hotelId', Number(fields.hotelId));
      return c.json({
        result: { nor: '1', isLoggedIn: '1', ...identityOf(guest, Number(fields.hotelId)), hasConsent: guest.hasConsent },
      } satisfies ResultOf<LoginResult>);
    });
  }

  // Clears the login alone; the hotel, the token and the dismissed greeting stay in the session.
  server.get(`${GUEST}/logout`, (c) => {
    c.get('session').set('login', null);
    return c.json({ result: { nor: '1' } } satisfies ResultEnvelope);
  });
  server.get(`${GUEST}/public/healthcheck`, (c) =>
    c.json({ result: { nor: '1', isLoggedIn: guestOf(c.get('session')) ? '1' : '0' } } satisfies ResultEnvelope),
  );
  server.post(`${GUEST}/login_consent`, (c) => {
    const session = c.get('session');
    const guests = guestsOf(session);
    const guest = guestOf(session);
    // Puts a changed copy in the guest's place in the session's list. indexOf compares by
    // identity, so guestOf must return an object from that very list.
    if (guest) guests[guests.indexOf(guest)] = { ...guest, hasConsent: true };
    return c.json({ result: { nor: guest ? '1' : '0' } } satisfies ResultEnvelope);
  });
  server.post(`${GUEST}/public/resendvalidation`, (c) =>
    c.json({ message: 'We have sent you the e-mail again.' } satisfies ReplyOf<SignInService['resendValidation']>),
  );

  server.get(`${GUEST}/customer/show.json`, (c) => {
    const guest = guestOf(c.get('session'));
    if (!guest) return c.json(notLoggedIn);
    const { name, surname, email, mobile, gender, nationality, country } = guest;
    const roomNumber = activeStay(guest)?.room;
    return c.json({
      result: { nor: '1', isLoggedIn: '1', name, surname, email, mobile, gender, nationality, country, roomNumber },
    } satisfies ResultEnvelope<ProfileInfo>);
  });
  server.get(`${GUEST}/customer/currentguest.json`, (c) => {
    const guest = guestOf(c.get('session'));
    if (!guest) return c.json(notLoggedIn);
    const stay = activeStay(guest);
    return c.json({
      result: {
        nor: '1',
        isLoggedIn: '1',
        roomNumber: stay?.room || 'NO',
        ...(stay && { roomType: 'Sea-view room', ratePlanName: 'Half board', pmsReservationId: `PMS${stay.reservationId}` }),
        ...(stay && { checkin: stay.checkInDate, checkout: stay.checkOutDate }),
        ...(guest.name === 'Ada' && c.req.param('property') === 'quellis' && { customer: ENGINE_CUSTOMER }),
        // Theo Lindqvist is new in the loyalty scheme and has yet to be greeted.
        ...(guest.name === 'Theo' && {
          externalLoyalty: {
            level: 'Gold',
            cardName: 'Theo Lindqvist',
            cardId: '4417 0052 0077',
            welcomePopUp: c.get('session').of(WELCOME_SHOWN_KEY, () => 0),
            upgradePopUp: 1,
          },
        }),
      },
    } satisfies ResultEnvelope<CurrentGuestInfo>);
  });
  server.get(`${GUEST}/customer/loyalty/popup/deactivate`, (c) => {
    c.get('session').set(WELCOME_SHOWN_KEY, 1);
    return c.json({ result: { nor: '1' } } satisfies ResultEnvelope);
  });
  // Sends no notLoggedIn reply: with no guest or no active stay, JSON drops the undefined
  // roomNumber and the result is an empty object.
  server.get(`${GUEST}/customer/info/guest`, (c) => {
    const guest = guestOf(c.get('session'));
    return c.json({ result: { roomNumber: guest && activeStay(guest)?.room } } satisfies ReplyOf<GuestRecords['getAdditionalInfo']>);
  });
};
