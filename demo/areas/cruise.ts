/*
 * Plays a cruise line's API: content about the ship, check-in with passports, excursions and votes
 * for the crew. Most calls run under CRUISE, while the ship's content sits under the fixed pemmory
 * path. Session state links the calls: check-in stores the participants that the next look-up
 * returns, a booked excursion adds both a booking and sales for the cabin, and votes are kept per
 * guest. Calls on the itinerary, expenses and excursions depend on isCardHolder accepting the card
 * number sent.
 */
import { addDays, setHours, startOfToday } from 'date-fns';
import type {
  Advised,
  CabinMember,
  Crew,
  CrewVote,
  CrewVoteReply,
  CruiseBooking,
  CruiseBookingRequest,
  Participant,
  TourBookingReply,
} from '../../src/app/models/cruise.ts';
import type { NodeLinkResult } from '../../src/app/models/node-link.ts';
import { addBooking, bookingsAt } from '../bookings.ts';
import { CABIN, isCardHolder, itinerary, newSales, statement } from '../cruise/account.ts';
import { crewOf, DEPARTMENTS } from '../cruise/crew.ts';
import { excursionGroups, excursions, SOLD_OUT } from '../cruise/excursions.ts';
import { dateOf, guestOf } from '../guests.ts';
import { withPictures } from '../resort/facilities.ts';
import type { Session } from '../session.ts';
import { type Area, GUEST } from './area.ts';

const CRUISE = `${GUEST}/public/pemmory`;
/**
 * The config call hands this id to the client as hotelId, and the node link route below answers
 * for the same id.
 */
const SHIP_ID = 11;
/**
 * The refusal in the vote handler spells this limit out as "three", so the two have to change
 * together.
 */
const MOST_VOTES = 3;

/**
 * The ids here also form the paths that shipContent registers, so they mustn't clash with the ids
 * of the excursions.
 */
const SHIP_DINING = {
  id: 111,
  name: 'On board',
  facilities: [
    {
      id: 1111,
      name: 'The Meridian',
      image: 'restaurant-terrace-sea.jpg',
      description: '<p>Breakfast and dinner on deck 5.</p>',
      invisible: true,
    },
    { id: 1112, name: 'Sun Deck Bar', image: 'cocktail-deck.jpg', description: '<p>On deck 7, from ten until late.</p>', invisible: true },
  ],
};

/**
 * Surname and e-mail are in lower case because the look-up lowers the typed values before it
 * compares them.
 */
const BOOKING = { number: '730418', surname: 'marlow', email: 'ada@marlow.example' };
const marlow = { LastName: 'Marlow', LanguageCode: 'ENG', NationalityCode: 'GBR' };
/**
 * What the look-up returns until a check-in stores its own list in the session. The second
 * participant has no passport data and so passes the expiry check.
 */
const PARTICIPANTS: readonly Participant[] = [
  {
    ...marlow,
    PersonNo: '1',
    FirstName: 'Ada',
    DateOfBirth: '1984-03-12',
    Gender: 'F',
    PassportData: {
      PassportNo: '533401872',
      PassportExpireDate: '2034-06-30',
      PassportIssuedDate: '2024-06-30',
      PassportIssuedAt: 'London',
    },
  },
  { ...marlow, PersonNo: '2', FirstName: 'Jonas', DateOfBirth: '1982-11-02' },
];

/**
 * Success is told by the absence of a message: an accepted check-in returns an empty AdvisoryInfo.
 */
const refusal = (MessageText: string): Advised => ({ AdvisoryInfo: { AdvisoryMessage: { MessageType: 'F', MessageText } } });
const tourReply = (bkgstat: string, errmsg: string): TourBookingReply => ({
  result: { OfferselResp: { ttresult: [{ bkgstat, errmsg }] } },
});

/**
 * The set has to be the same object on each call, since the vote handler changes it in place.
 * Without a current guest the votes go under the key "crew votes undefined".
 */
const votesOf = (session: Session) => session.of(`crew votes ${guestOf(session)?.customerId}`, () => new Set<unknown>());

/** Answers for the ship's own content, and leaves every other id to the resort. */
const shipContent: Area = (server) => {
  // The property is spelled out instead of taken from a parameter, so these routes answer for this
  // property alone. Where a general route matches the same path, the one registered first replies.
  const base = '/backend/pemmory/mobile';
  server.get(`${base}/nodelink/list.json/${SHIP_ID}`, (c) =>
    c.json({ result: [{ node: 25, productType: 'facilitycategory', product: SHIP_DINING.id }] } satisfies NodeLinkResult),
  );
  server.get(`${base}/facilityinfo/facilitycategory/${SHIP_DINING.id}/show.json/:language`, (c) =>
    c.json({ result: { ...SHIP_DINING, facilities: SHIP_DINING.facilities.map((facility) => withPictures('pemmory', facility)) } }),
  );
  // One route per id, for the ship's restaurants and the excursions alike, so an excursion can be
  // opened like any facility.
  for (const facility of [...SHIP_DINING.facilities, ...excursions]) {
    server.get(`${base}/facilityinfo/facility/${facility.id}/show.json/:language`, (c) =>
      c.json({ result: withPictures('pemmory', facility) }),
    );
  }
};

const checkIn: Area = (server) => {
  server.post(`${CRUISE}/viewcruisebooking`, async (c) => {
    const { SessionInfo, BookingContext } = await c.req.json<CruiseBookingRequest>();
    const { BookingNo, Email, PaxName } = BookingContext;
    // The number must match, and then either the surname or the e-mail is enough. "Marlow" with
    // the right number succeeds even if the e-mail is wrong.
    const isKnown = BookingNo === BOOKING.number && (PaxName.toLowerCase() === BOOKING.surname || Email.toLowerCase() === BOOKING.email);
    if (!isKnown) return c.json(refusal('Booking not found.'));
    const ParticipantData = c.get('session').of('cruise participants', () => PARTICIPANTS);
    return c.json({
      SessionInfo: { ...SessionInfo, SessionID: 'S-4471' },
      BookingContext: { BookingNo, Ship: 'DAWN' },
      BookingInfo: { BookingFor: { NumberPax: ParticipantData.length } },
      ParticipantList: { ParticipantData },
    });
  });
  server.post(`${CRUISE}/fastcheckin`, async (c) => {
    const participants = (await c.req.json<CruiseBooking>()).ParticipantList?.ParticipantData ?? [];
    // Dates in the form yyyy-MM-dd sort as text. A passport that expires today is refused, and so
    // is one without an expiry date, since '' sorts before any date. Participants without passport
    // data are skipped.
    const expired = participants.find(({ PassportData }) => PassportData && (PassportData.PassportExpireDate ?? '') <= dateOf(new Date()));
    if (expired) return c.json(refusal(`The passport of ${expired.FirstName} ${expired.LastName} expires before the cruise ends.`));
    // Stored only after the check, so a refused check-in leaves the earlier participants in place.
    c.get('session').set('cruise participants', participants);
    return c.json({ AdvisoryInfo: {} } satisfies Advised);
  });
};

const tours: Area = (server) => {
  server.post(`${CRUISE}/excursions`, async (c) => {
    const { cardno } = await c.req.json<{ cardno?: string }>();
    // A card that isn't accepted gets an empty list here, not a refusal.
    const groups = isCardHolder(c.get('session'), cardno) ? excursionGroups : [];
    const pictured = <R extends { image: string }>(record: R) => withPictures(c.req.param('property'), record);
    return c.json({ result: groups.map((group) => ({ ...pictured(group), facilities: group.facilities.map(pictured) })) });
  });
  server.post(`${CRUISE}/cabinmembers`, async (c) => {
    const { cardno, excode } = await c.req.json<{ cardno?: string; excode?: string }>();
    const excursion = excursions.find(({ foreignId }) => foreignId === excode);
    if (!excursion || !isCardHolder(c.get('session'), cardno)) return c.json(refusal('This excursion is not part of your cruise.'));
    if (excode === SOLD_OUT) return c.json(refusal('We are sorry, this excursion is sold out.'));
    // Each member pays a share of the price: at a price of 80, a share of 0.5 would give 40.
    // isDefault marks the member whose card made the request.
    return c.json(
      CABIN.map(({ firstname, lastname, share, ...member }): CabinMember => ({
        firstname,
        lastname,
        cardno: member.cardno,
        price: excursion.price * share,
        isDefault: member.cardno === cardno,
      })),
    );
  });
  server.post(`${CRUISE}/v2/bookexcursion`, async (c) => {
    const session = c.get('session');
    const { id, cardno, affiliateNos } = await c.req.json<{ id?: string; cardno: string; affiliateNos: string[] }>();
    const excursion = excursions.find(({ foreignId }) => foreignId === id);
    // Card and sold-out state are tested again, because this call doesn't depend on cabinmembers
    // having been called before.
    if (!excursion || id === SOLD_OUT || !isCardHolder(session, cardno)) return c.json(tourReply('ERR', 'This excursion can’t be booked.'));
    // Found by title, which works because the booking below takes the excursion's name as its
    // title. A cancelled one doesn't count, so the excursion can be booked again.
    if (bookingsAt(session, 'pemmory').some(({ title, status }) => title === excursion.name && status !== 'cancelled')) {
      return c.json(tourReply('ERR', 'You have already booked this excursion.'));
    }
    // The card holder always belongs to the party. Filtering the cabin, not the sent numbers,
    // drops unknown cards and counts a repeated one once.
    const party = CABIN.filter((member) => [cardno, ...affiliateNos].includes(member.cardno));
    // The start is 09:00, as many days from today as the excursion's day says: a day of 2 means
    // the day after tomorrow.
    addBooking(session, {
      provider: 'pemmory',
      title: excursion.name,
      start: setHours(addDays(startOfToday(), excursion.day), 9),
      persons: party.length,
    });
    // One sale per member, with the same price times share that cabinmembers quotes.
    for (const { passno, share } of party) newSales(session).push([passno, 'Excursions', 0, excursion.price * share]);
    return c.json(tourReply('BKD', 'Your excursion is booked. We will bring the tickets to your cabin.'));
  });
};

const crew: Area = (server) => {
  server.get(`${CRUISE}/crew/categories`, (c) =>
    c.json(Object.entries(DEPARTMENTS).map(([DepartmentCode, DepartmentName]) => ({ DepartmentCode, DepartmentName }))),
  );
  server.post(`${CRUISE}/crew/bycategory`, async (c) => {
    const { categoryCode } = await c.req.json<{ categoryCode?: string }>();
    const votes = votesOf(c.get('session'));
    // totalVotes counts the guest's votes in all departments, not just in the one asked for.
    return c.json({ crew: crewOf(categoryCode, votes), totalVotes: votes.size } satisfies Crew);
  });
  server.post(`${CRUISE}/crew/vote`, async (c) => {
    // Only the first vote in the list is read, and an empty list makes the destructuring fail.
    const [{ CrewId, Score }] = (await c.req.json<CrewVote>()).votes;
    const votes = votesOf(c.get('session'));
    // With three votes in the set a further '1' is refused and the total stays 3. Withdrawing one
    // with '0' brings it to 2, and the next '1' is accepted.
    const isRefused = Score === '1' && votes.size >= MOST_VOTES;
    if (Score === '0') votes.delete(CrewId);
    else if (!isRefused) votes.add(CrewId);
    const ttadvisorymsg = isRefused
      ? [{ msgtype: 'F', msgtext: 'You have given all three of your votes. Withdraw one to give it anew.' }]
      : [];
    return c.json({ response: { PostCrewScoreResponse: { ttadvisorymsg } }, totalVotes: votes.size } satisfies CrewVoteReply);
  });
};

/** The cruise line's API. The phone is on board unless Theo Lindqvist is logged in, and only Ada Marlow has a cruise card. */
export const cruise: Area = (server) => {
  server.get(`${CRUISE}/config`, (c) => c.json({ inShip: guestOf(c.get('session'))?.name !== 'Theo', hotelId: SHIP_ID }));
  server.post(`${CRUISE}/mycruise`, async (c) => {
    const { cardno } = await c.req.json<{ cardno?: string }>();
    // Without an accepted card the reply is an empty object, as it is for the expenses below.
    return c.json(isCardHolder(c.get('session'), cardno) ? itinerary() : {});
  });
  server.post(`${CRUISE}/getexpenses`, async (c) => {
    const { cardno } = await c.req.json<{ cardno?: string }>();
    return c.json(isCardHolder(c.get('session'), cardno) ? statement(c.get('session')) : {});
  });
  for (const part of [shipContent, checkIn, tours, crew]) part(server);
};
