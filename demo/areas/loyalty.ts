/*
 * Plays the API of a points scheme: membership, histories and vouchers, three groups of routes
 * that the exported area registers in turn. Most routes first pass withToken, which wants the
 * fixed token that the scheme's own login hands out. They then take a customer number from the
 * path, query or body, and memberFor turns it into the member whose points, stays and vouchers
 * they read or change. Requests for a card collect in the session's applicants, where the pending
 * route looks them up.
 */
import { randomUUID } from 'node:crypto';
import type { Context, MiddlewareHandler } from 'hono';
import type { LoyaltyReply } from '../../src/app/models/loyalty/loyalty-reply.ts';
import type { CreateVoucherRequest } from '../../src/app/models/loyalty/loyalty-voucher.ts';
import type { LoyaltyRequest } from '../../src/app/models/loyalty/loyalty.request.ts';
import type { NumberOrText } from '../../src/app/models/number-or-text.ts';
import type { ResultEnvelope } from '../../src/app/models/result-envelope.ts';
import type { LoyaltyTokenService } from '../../src/app/services/api/loyalty-token.service.ts';
import type { LoyaltyService } from '../../src/app/services/api/loyalty.service.ts';
import { guestOf, guestsOf } from '../guests.ts';
import { addVoucher, applicantsOf, balanceOf, HOTELS, memberOf, recordOf, redeemed } from '../members.ts';
import { brand } from '../pictures/brand.ts';
import { picture } from '../pictures/picture.ts';
import { setOf } from '../resort/sets.ts';
import type { Demo } from '../session.ts';
import { type Area, GUEST, type ReplyOf, SECOND } from './area.ts';

const TOKEN = 'local-loyalty-token';
const LOYALTY = `${SECOND}/loyalty`;

const REQUEST_RECEIVED = 'Thank you. We have your request, and will write to you as soon as your card is ready.';

/** The paths of the two voucher systems, and the status code with which each reports success. */
const VOUCHER_SYSTEMS = [
  { list: 'webhoteliergetuservouchers', create: 'webhoteliercreatevoucher', remove: 'webhotelierdeletevoucher', done: 1 },
  { list: 'bookonlinenow/coupons', create: 'bookonlinenow/coupons/createvoucher', remove: 'bookonlinenow/coupons/delete', done: 200 },
];

/**
 * The outcome travels in the envelope, not in the HTTP status: a refusal has code 400 and null
 * data, yet goes out as HTTP 200.
 */
const reply = <T>(data: T, code = 1, msg = 'OK') => ({ status: { code, msg }, data }) satisfies LoyaltyReply<T>;
const refusal = (msg: string) => reply(null, 400, msg);

/**
 * Here the HTTP status is 401 as well as the code, and the route's own handler doesn't run.
 */
const withToken: MiddlewareHandler<Demo> = async (c, next) =>
  c.req.header('stayvanetoken') === TOKEN ? next() : c.json(reply(null, 401, 'The loyalty token is missing.'), 401);

/**
 * Compares ids as text, so 42 from a JSON body and '42' from a path find the same guest. Callers
 * must allow for there being no member.
 */
const memberFor = (c: Context<Demo>, customer: NumberOrText | undefined) => {
  const session = c.get('session');
  return memberOf(
    session,
    guestsOf(session).find(({ customerId }) => customerId === String(customer)),
  );
};

const hotelOf = (id: NumberOrText) => HOTELS.find((hotel) => hotel.id === Number(id));

/** This API's path has the property key with a suffix. */
const propertyOf = (c: Context<Demo>): string => (c.req.param('property') ?? '').replace('_phalcon', '');

/** A group's own hotels, where its app names them. */
const hotelsOf = (c: Context<Demo>) => {
  const property = propertyOf(c);
  const { tiles = [] } = setOf(property).chooser ?? {};
  // HOTELS decides which hotels are listed; a chooser tile with the same id only supplies the
  // name. Without one, the name is put together from the brand and the place.
  return HOTELS.map(({ id, place }) => ({ id, name: tiles.find((tile) => tile.id === id)?.name ?? `${brand(property).name[0]} ${place}` }));
};

const membership: Area = (server) => {
  server.post(`${SECOND}/api/login`, (c) => c.json({ data: { token: TOKEN } } satisfies ReplyOf<LoyaltyTokenService['loyaltyLogin']>));
  server.get(`${SECOND}/img/loyalty/:file`, (c) =>
    c.body(picture(propertyOf(c), `rewards/${c.req.param('file')}`), 200, { 'Content-Type': 'image/svg+xml' }),
  );
  server.get(`${LOYALTY}/getHotels`, withToken, (c) => c.json(reply(hotelsOf(c)) satisfies ReplyOf<LoyaltyService['getHotels']>));

  server.get(`${LOYALTY}/customer/info/:customer`, withToken, (c) => {
    const member = memberFor(c, c.req.param('customer'));
    return c.json(member ? reply(recordOf(member)) : reply(null, 2, 'This guest is not a member.'));
  });
  // The code itself is the answer: 1 while a request is pending, 0 otherwise.
  server.get(`${LOYALTY}/requests/pending/:customer`, (c) =>
    c.json(reply(null, applicantsOf(c.get('session')).has(c.req.param('customer')) ? 1 : 0)),
  );
  server.post(`${LOYALTY}/requests`, withToken, async (c) => {
    const { customer } = await c.req.json<LoyaltyRequest>();
    // Stored as text because the pending route looks up the text from its path, and a set tells 42
    // from '42'. Asking twice leaves one entry.
    applicantsOf(c.get('session')).add(String(customer));
    return c.json(reply(null, 1, REQUEST_RECEIVED));
  });
  // Takes the guest from the login instead of a customer number, and answers in the guest API's
  // envelope. The request joins the same applicants, so the pending route reports it too.
  server.post(`${GUEST}/customer/autoregister/loyalty/v5`, (c) => {
    const session = c.get('session');
    const guest = guestOf(session);
    if (!guest) return c.json({ result: { nor: '0', isLoggedIn: '0' } } satisfies ResultEnvelope);
    if (memberOf(session, guest)) return c.json({ result: { nor: '0', msg: 'You are a member already.' } } satisfies ResultEnvelope);
    applicantsOf(session).add(guest.customerId);
    return c.json({ result: { nor: '1', msg: REQUEST_RECEIVED } } satisfies ResultEnvelope);
  });
};

const histories: Area = (server) => {
  server.get(`${LOYALTY}/award/customer/history`, withToken, (c) =>
    c.json(reply({ history: memberFor(c, c.req.query('customer'))?.awards ?? [] }) satisfies ReplyOf<LoyaltyService['fetchAwardsHistory']>),
  );
  server.get(`${LOYALTY}/redemption/customer/history`, withToken, (c) => {
    const member = memberFor(c, c.req.query('customer'));
    const rows = (member ? redeemed(member) : []).map(({ datecreated, points, voucher_code }) => ({
      date: datecreated,
      points,
      facilityData: { name: `Voucher ${voucher_code}` },
    }));
    return c.json(reply(rows) satisfies ReplyOf<LoyaltyService['fetchRedemptionHistory']>);
  });
  server.get(`${SECOND}/profile/getFacilities/:customer`, withToken, (c) =>
    c.json(reply(memberFor(c, c.req.param('customer'))?.facilities ?? []) satisfies ReplyOf<LoyaltyService['fetchFacilityHistory']>),
  );
  server.get(`${SECOND}/profile/reservations/:customer`, withToken, (c) => {
    const stays = memberFor(c, c.req.param('customer'))?.stays ?? [];
    return c.json({ ...reply(stays), hotels: hotelsOf(c) } satisfies ReplyOf<LoyaltyService['fetchReservationsHistory']>);
  });
};

const vouchers: Area = (server) => {
  server.post(`${SECOND}/generatetoken`, (c) => c.json(reply({ token: randomUUID() }) satisfies ReplyOf<LoyaltyService['checkLoyalty']>));
  // Only the hotel matters for the value, which is sent as text; the type, card and room in the
  // path are not used.
  server.get(`${LOYALTY}/redemptionvalforvouchers/:type/:card/:hotel/:room`, withToken, (c) => {
    const hotel = hotelOf(c.req.param('hotel'));
    return c.json(hotel ? reply(String(hotel.pointValue)) : refusal('We know no such hotel.'));
  });

  // Both systems work on the same vouchers of a member and differ in paths and success code. That
  // code applies to creating and cancelling; the lists report 1 in either system.
  for (const { list, create, remove, done } of VOUCHER_SYSTEMS) {
    server.get(`${LOYALTY}/${list}/:customer`, withToken, (c) => {
      const hotels = hotelsOf(c);
      const held = memberFor(c, c.req.param('customer'))?.vouchers ?? [];
      const named = held.map((voucher) => ({ ...voucher, hotelName: hotels.find(({ id }) => id === voucher.hotelid)?.name }));
      return c.json(reply(named) satisfies ReplyOf<LoyaltyService['fetchVoucherList']>);
    });
    server.post(`${LOYALTY}/${create}`, withToken, async (c) => {
      const { customer, hotelid, points } = await c.req.json<CreateVoucherRequest>();
      const [member, hotel] = [memberFor(c, customer), hotelOf(hotelid)];
      // Written as !(points > 0) so that a missing or NaN amount is refused along with zero and
      // negative ones; points <= 0 would let those two through.
      if (!member || !hotel || !(points > 0)) return c.json(refusal('We could not issue this voucher.'));
      // The whole balance may be spent: with 500 points, a voucher for 500 passes and one for 501
      // is refused.
      if (points > balanceOf(member)) return c.json(refusal('You do not have enough points for this voucher.'));
      addVoucher(member, hotel, points);
      return c.json(reply(null, done));
    });
    server.delete(`${LOYALTY}/${remove}`, withToken, async (c) => {
      const { customer, vcode } = await c.req.json<{ customer: NumberOrText; vcode: string }>();
      const voucher = memberFor(c, customer)?.vouchers.find(({ voucher_code }) => voucher_code === vcode);
      // An unknown member or code leaves the status undefined, so it gets the same refusal as a
      // voucher that has been cancelled before.
      if (voucher?.status !== 'Active') return c.json(refusal('This voucher can no longer be cancelled.'));
      voucher.status = 'Cancelled';
      return c.json(reply(null, done));
    });
  }
};

/** The property's points scheme. */
export const loyalty: Area = (server) => [membership, histories, vouchers].forEach((part) => part(server));
