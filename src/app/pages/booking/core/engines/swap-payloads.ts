import type { BookingData, BookingRoom, HotelSearch, RoomParty, SearchForm } from '../models/booking';
import { slotRate } from '../models/offers';
import { ageInYears } from '../models/party';
import type { XmlRecord } from './soap';

export type Authentication = Readonly<Record<'Username' | 'Password', string>>;

const USER_ID = '##userid##';

/** Every message has exactly these room elements, each with these ages; what the party lacks is sent as 0. */
export const SWAP_ROOMS = ['Room_1', 'Room_2', 'Room_3'];
const CHILD_AGES = ['Child_Age_1', 'Child_Age_2', 'Child_Age_3', 'Child_Age_4'];

const partyElements = ({ adults, ages }: RoomParty = { adults: 0, ages: [] }): XmlRecord => ({
  Adults: adults,
  Children: ages.length,
  ...Object.fromEntries(CHILD_AGES.map((name, i) => [name, ageInYears(ages[i] ?? '0')])),
});

const roomElements = ({ rooms }: SearchForm, offerOf?: (slot: number) => XmlRecord): XmlRecord => ({
  Rooms: rooms.length,
  ...Object.fromEntries(SWAP_ROOMS.map((name, slot) => [name, { ...offerOf?.(slot), ...partyElements(rooms[slot]) }])),
});

/** Writes each UTF-16 code unit as a character reference. The engine wants names so, and then escaped like any other text. */
const htmlEncoder = (text: string): string => text.replace(/[^]/g, (unit) => `&#${unit.charCodeAt(0)};`);

export const swapHotelListPayload = (Authentication: Authentication): XmlRecord => ({
  TransactionID: 'HL',
  Authentication,
  SearchCriteria: { Language: 'EN', UserID: USER_ID },
});

export const swapAvailabilityPayload = (
  Authentication: Authentication,
  form: SearchForm,
  resortId: string,
  regionId: string,
): XmlRecord => ({
  Authentication,
  TransactionID: 'SR',
  SearchCriteria: {
    RegionID: regionId,
    ResortID: form.hotelId ? 0 : resortId,
    HotelID: form.hotelId,
    Language: 'EN',
    ArrivalDate: form.startDate,
    DepartureDate: form.endDate,
    PID: 0,
    SortID: 1,
    StarRating: 0,
    MealType: 'ALL',
    ...roomElements(form),
  },
});

export const swapBookPayload = (
  Authentication: Authentication,
  { form, hotel }: HotelSearch,
  roomData: readonly BookingRoom[],
  data: BookingData,
): XmlRecord => ({
  Authentication,
  TransactionID: 'BR',
  SearchCriteria: {
    UserID: USER_ID,
    SessionID: hotel.sessionId ?? '',
    HotelID: hotel.id,
    ArrivalDate: form.startDate,
    DepartureDate: form.endDate,
    ArrivalTime: '12:00:00',
    DepartureTime: '14:00:00',
    Customer_Title: data.title,
    Customer_FirstName: htmlEncoder(data.firstName),
    Customer_LastName: htmlEncoder(data.lastName),
    Customer_Email: data.email,
    CustomerIP: '',
    Address: data.address,
    PostalCode: data.postal,
    City: data.city,
    Country: data.country.name,
    Telephone: data.phone,
    CCType: data.type,
    CCNumber: data.number,
    CCCode: data.cvv,
    CCExpirationDate: data.expirationDate.slice(0, 3) + data.expirationDate.slice(-2),
    CCOwner: data.name,
    Requests: data.requests,
    AgentBookingID: '',
    ShowVoucherInfo: 'NO',
    ...roomElements(form, (slot) => {
      const offer = roomData[slot];
      return { RoomID: offer?.id ?? 0, Rate: offer ? slotRate(offer, slot) : 0 };
    }),
  },
});
