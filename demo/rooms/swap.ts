/*
 * Answers the hotel list, search and booking messages posted to one SOAP route, from fixed hotels
 * and rooms. The endpoint reads TransactionID from the raw XML, hands the text to the matching
 * function and wraps the returned elements in an envelope. A search turns the message into a stay
 * and prices it by room and party. Its SessionID is made from the region, and a booking has to
 * bring it back; the search itself is stored nowhere here. The reservation goes through bookStay
 * into the browser's session.
 */
import type { Area } from '../areas/area.ts';
import type { Session } from '../session.ts';
import { bookStay, CARD_REFUSED, isAvailable, isRefusedCard, type Party, priceOf, type Stay } from './stays.ts';

const REGIONS = [
  { id: '41', name: 'North coast' },
  { id: '42', name: 'Hill country' },
];

/** Each has a rooms data file in public/assets/data/booking. `level` scales its prices. */
const HOTELS = [
  { id: '101', region: '41', name: 'Thalia Beach', photo: 'beach-bay.jpg', level: 1 },
  { id: '102', region: '41', name: 'Old Harbour House', photo: 'harbour-village.jpg', level: 0.8 },
  { id: '201', region: '42', name: 'Olive Grove Retreat', photo: 'garden-olive.jpg', level: 1.2 },
];

const ROOMS = [
  { id: 'DBL-BB', name: 'Double Room', meal: 'BB', nightly: 130, sleeps: 3 },
  { id: 'DBL-HB', name: 'Double Room', meal: 'HB', nightly: 165, sleeps: 3 },
  { id: 'FAM-AI', name: 'Family Suite', meal: 'AI', nightly: 290, sleeps: 10 },
  { id: 'STU-SC', name: 'Studio', meal: 'SC', nightly: 95, sleeps: 2 },
];

/** The app's messages are flat and regular enough to be read without a parser. */
const read = (xml: string, name: string): string => new RegExp(`<${name}>([^]*?)</${name}>`).exec(xml)?.[1] ?? '';

const elements = (record: Readonly<Record<string, string>>): string =>
  Object.entries(record)
    .map(([name, text]) => `<${name}>${text}</${name}>`)
    .join('');

const refusal = (ErrorMsg: string): string => elements({ Success: 'False', ErrorMsg });

/** A search's session holds for the hotels of its region only. */
const sessionIn = (region: string): string => `session-${region}`;

/**
 * Takes the content of one Room_n element, so that Adults and Child_Age_1 are those of that room
 * and not the first ones in the message.
 */
const partyOf = (room: string): Party => ({
  adults: Number(read(room, 'Adults')),
  children: Array.from({ length: Number(read(room, 'Children')) }, (_, i) => Number(read(room, `Child_Age_${i + 1}`))),
});

const stayOf = (xml: string): Stay => ({
  arrival: read(xml, 'ArrivalDate'),
  departure: read(xml, 'DepartureDate'),
  rooms: Array.from({ length: Number(read(xml, 'Rooms')) }, (_, i) => partyOf(read(xml, `Room_${i + 1}`))),
});

const hotelList = (): string => {
  const regions = REGIONS.map(({ id }) => {
    const hotels = HOTELS.filter(({ region }) => region === id).map((hotel) => `<Hotel ID="${hotel.id}" Name="${hotel.name}"/>`);
    return `<Region ID="${id}"><Resort ID="${id}0">${hotels.join('')}</Resort></Region>`;
  });
  return `<Country ID="4">${regions.join('')}</Country>`;
};

const roomsOf = (level: number, stay: Stay): string[] =>
  ROOMS.map(({ id, name, meal, nightly, sleeps }) => {
    // Rates are numbered from 1 in the order of the parties. An infant counts towards sleeps
    // although it costs nothing. A party too big for the room gets its element without a price, so
    // the numbering holds. For DBL-BB at level 0.8, two adults and a child of 5 pay 104 × 110% × 3
    // nights = 343.20.
    const rates = stay.rooms.map((party, i) => {
      const fits = party.adults + (party.children?.length ?? 0) <= sleeps;
      return elements({ [`TotalRate_Room_${i + 1}`]: fits ? priceOf(nightly * level, stay, party).toFixed(2) : '' });
    });
    return `<Room Id="${id}">${elements({ RoomName: name, MealType: meal })}${rates.join('')}</Room>`;
  });

const search = (xml: string): string => {
  const [stay, regionId, hotelId] = [stayOf(xml), read(xml, 'RegionID'), read(xml, 'HotelID')];
  // RegionID 0 matches the hotels of both regions.
  const hotels = HOTELS.filter(({ id, region }) => [region, '0'].includes(regionId) && [id, ''].includes(hotelId));
  if (!hotels.length || !isAvailable(stay)) return refusal('No availability');
  const found = hotels.map(({ id, region, name, photo, level }) => {
    const Region = REGIONS.find((known) => known.id === region)?.name ?? '';
    const about = elements({ Hotel_Name: name, Image: `/bucket/swap/booking/${photo}`, Currency: 'EUR', Region });
    return `<Hotel ID="${id}">${about}${roomsOf(level, stay).join('')}</Hotel>`;
  });
  return elements({ Success: 'True', SessionID: sessionIn(regionId) }) + found.join('');
};

const book = (xml: string, session: Session): string => {
  const hotel = HOTELS.find(({ id }) => id === read(xml, 'HotelID'));
  // A search over region 0 hands out session-0, which is good for a hotel in either region. Hotel
  // 101 also takes session-41, but session-42 is refused.
  if (!hotel || ![hotel.region, '0'].map(sessionIn).includes(read(xml, 'SessionID'))) return refusal('Your search has expired.');
  // The card is checked before bookStay, so a refused one leaves no reservation and uses up no
  // number.
  if (isRefusedCard(read(xml, 'CCNumber'))) return refusal(CARD_REFUSED);
  return elements({ Success: 'True', BookingID: bookStay(session, hotel.name, read(xml, 'Customer_Email'), stayOf(xml)) });
};

const TRANSACTIONS = new Map([
  ['HL', hotelList],
  ['SR', search],
  ['BR', book],
]);

/** The SWAP engine's SOAP endpoint. It takes any account. */
export const swap: Area = (server) => {
  server.post('/backend/outside/swap', async (c) => {
    const xml = await c.req.text();
    // An unknown TransactionID finds no function, so the optional call gives undefined and the
    // refusal stands in. Refusals also go out with HTTP status 200; the difference is in Success.
    const answer = TRANSACTIONS.get(read(xml, 'TransactionID'))?.(xml, c.get('session')) ?? refusal('Unknown transaction');
    const body = `<soap:Body><swapSearch>${answer}</swapSearch></soap:Body>`;
    return c.body(`<soap:Envelope xmlns:soap="http://schemas.xmlsoap.org/soap/envelope/">${body}</soap:Envelope>`, 200, {
      'Content-Type': 'text/xml',
    });
  });
};
