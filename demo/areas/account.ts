/*
 * Answers the sign-up, password reset, deletion, consent and preference calls of a guest's
 * account. The handlers keep no state of their own: guest records come from the session's list,
 * which sign-up extends and deletion shortens in place, and preferences sit in the session under a
 * key made from the customer id. Sign-up and reset find a guest by the e-mail address in the
 * request, while deletion and preferences act on the session's current guest.
 */
import { randomUUID } from 'node:crypto';
import type { Preferences } from '../../src/app/models/preferences.ts';
import type { ResultEnvelope, ResultOf } from '../../src/app/models/result-envelope.ts';
import type { GdprService } from '../../src/app/services/api/gdpr.service.ts';
import type { GuestRecords } from '../../src/app/services/api/guest-records.ts';
import { type Guest, guestOf, guestsOf } from '../guests.ts';
import type { ReplyOf } from './area.ts';
import { type Area, GUEST, textPage } from './area.ts';

interface NewGuest {
  readonly firstname: string;
  readonly surname: string;
  readonly email: string;
  readonly password: string;
  readonly mobile?: string;
  readonly gender?: string;
}

/** Ada Marlow's saved preferences. */
const SAVED_PREFERENCES: Preferences = {
  room_roomtype_externalview: 1,
  room_roomtype_quietroom: 0,
  room_roomtype_balcony: 1,
  room_amenities_extrapillow: 0,
  allergies_shellfish: 1,
  allergies_nuts: 0,
  allergies_other: 'Sesame',
  food_vegetarian: 0,
  drinks_wine_white: 1,
  drinks_others_tea: 1,
};

/**
 * Codes that the sign-up form sends. A code outside this table, or none at all, becomes 'Other' in
 * guestFrom.
 */
const GENDERS: Readonly<Record<string, string>> = { '1': 'Male', '2': 'Female' };
/**
 * Shared by the link and the page route below, so that the link keeps leading to the page.
 */
const CONSENTS = 'customer/consents';

/** Creates the guest as verified, as if the link in the e-mail had been opened. */
const guestFrom = ({ firstname, surname, email, password, mobile = '', gender = '' }: NewGuest): Guest => ({
  customerId: randomUUID(),
  customerType: 'Hotel',
  name: firstname,
  surname,
  email,
  password,
  mobile,
  gender: GENDERS[gender] ?? 'Other',
  nationality: '',
  country: '',
  hasConsent: false,
  verified: true,
  reservations: [],
});

/** Sign-up, password reset and account settings. */
export const account: Area = (server) => {
  server.post(`${GUEST}/customer/autoregister/v5`, async (c) => {
    const guests = guestsOf(c.get('session'));
    const user = await c.req.json<NewGuest>();
    // Checked before the push, so a second sign-up with the same address adds nothing to the list.
    if (guests.some(({ email }) => email === user.email))
      return c.json({ result: { nor: '2', msg: 'This address has an account.' } } satisfies ResultEnvelope);
    guests.push(guestFrom(user));
    return c.json({ result: { nor: '1', msg: `Welcome, ${user.firstname}. You can log in now.` } } satisfies ResultEnvelope);
  });

  server.post(`${GUEST}/forgotpass`, async (c) => {
    const { email } = await c.req.json<{ email: string }>();
    const isKnown = guestsOf(c.get('session')).some((guest) => guest.email === email);
    return c.json({
      result: isKnown
        ? { nor: '1', msg: 'We have sent you an e-mail with a link to choose a new password.' }
        : { nor: '0', msg: 'We know no account with this e-mail address.' },
    } satisfies ResultEnvelope);
  });

  server.post(`${GUEST}/customer/delete`, (c) => {
    const session = c.get('session');
    const guests = guestsOf(session);
    const guest = guestOf(session);
    // Relies on guestOf returning the very object in the list: indexOf compares by identity, and a
    // result of -1 would make splice remove the last guest.
    if (guest) guests.splice(guests.indexOf(guest), 1);
    return c.json([{ success: !!guest }] satisfies ReplyOf<GuestRecords['deleteAccount']>);
  });

  server.get(`${GUEST}/customer/encrypt/:id`, (c) => {
    // The leading slash makes new URL keep only the origin of its base. The base is the page that
    // sent the request or, without a Referer header, the address of the request itself.
    const page = `/backend/${c.req.param('property')}/mobile/${CONSENTS}`;
    return c.json({ link: new URL(page, c.req.header('referer') ?? c.req.url).href } satisfies ReplyOf<GdprService['get']>);
  });
  // The language is optional because the link made above ends without one.
  server.get(`${GUEST}/${CONSENTS}/:language?`, (c) =>
    c.html(textPage('Your data', '<h1>Your data</h1><p>We use your details for your stay and for nothing else.</p>')),
  );

  server.get(`${GUEST}/customerPreferences/list.json`, (c) => {
    const session = c.get('session');
    // With no current guest the id is undefined and the key reads "preferences undefined", here
    // and in set.json alike.
    const { customerId } = guestOf(session) ?? {};
    return c.json({
      result: session.of<Preferences>(`preferences ${customerId}`, () => (customerId === '5014' ? SAVED_PREFERENCES : {})),
    } satisfies ResultOf<Preferences>);
  });
  server.post(`${GUEST}/customerPreferences/set.json`, async (c) => {
    const session = c.get('session');
    const { customerId } = guestOf(session) ?? {};
    // Replaces the stored preferences as a whole, so a wish that the request leaves out is gone
    // afterwards. The key must match the one in list.json.
    session.set(`preferences ${customerId}`, await c.req.json<Preferences>());
    return c.json({ result: { nor: '1', msg: 'Thank you. We will keep your wishes in mind.' } } satisfies ResultEnvelope);
  });
};
