import type { BookingAvailabilityModel, BookingHotelModel, BookingRoom } from '../models/booking';
import { elementsAt, textAt } from './soap';

/** The account's hotels, and where to search for them: in each of `regionIds` or, without any, in `resortId`. */
export interface SwapHotelList {
  readonly hotels: readonly BookingHotelModel[];
  readonly regionIds: readonly string[];
  readonly resortId: string;
}

/** What a hotel's rooms data file holds, by room name. */
export type RoomsData = Readonly<Record<string, { readonly images?: readonly string[]; readonly description?: string } | null>>;

/** Of an answer with several countries, only these count. */
const COUNTRY_IDS = ['4', '5'];

const mealTypeMapping = new Map([
  ['ALL', 'All meal types'],
  ['RO', 'Room only'],
  ['SC', 'Self Catering'],
  ['BB', 'Bed & Breakfast'],
  ['HB', 'Half Board'],
  ['FB', 'Full Board'],
  ['AI', 'All Inclusive'],
]);

const idOf = (element: Element): string => element.getAttribute('ID') ?? '';

export const isRefusal = (answer: Element): boolean => textAt(answer, 'Success') === 'False';

/** A region may merely group further regions. */
const regionsOf = (parent: Element): Element[] =>
  elementsAt(parent, 'Region').flatMap((region) => (elementsAt(region, 'Region').length ? regionsOf(region) : region));

export const transformSwapHotelList = (answer: Element): SwapHotelList => {
  const countries = elementsAt(answer, 'Country');
  const regions = countries.filter((country) => countries.length === 1 || COUNTRY_IDS.includes(idOf(country))).flatMap(regionsOf);
  const resorts = regions.flatMap((region) => elementsAt(region, 'Resort'));
  const isOneRegion = countries.length === 1 && regions.length === 1;
  return {
    hotels: resorts
      .flatMap((resort) => elementsAt(resort, 'Hotel'))
      .map((hotel) => ({ id: idOf(hotel), name: hotel.getAttribute('Name') ?? '' })),
    regionIds: isOneRegion ? [] : regions.map(idOf),
    resortId: isOneRegion && resorts.length === 1 ? resorts.map(idOf).join() : '',
  };
};

const adaptRoom = (room: Element): BookingRoom => {
  const mealType = textAt(room, 'MealType');
  return {
    // Unlike a hotel's "ID".
    id: room.getAttribute('Id') ?? '',
    name: textAt(room, 'RoomName'),
    board: { id: mealType, label: mealTypeMapping.get(mealType) ?? '' },
    discount: 0,
    rateRoom1: textAt(room, 'TotalRate_Room_1'),
    rateRoom2: textAt(room, 'TotalRate_Room_2'),
    rateRoom3: textAt(room, 'TotalRate_Room_3'),
    photos: [''],
  };
};

export const transformSwapAvailability = (answer: Element): BookingAvailabilityModel[] =>
  (isRefusal(answer) ? [] : elementsAt(answer, 'Hotel')).map((hotel) => ({
    id: idOf(hotel),
    name: textAt(hotel, 'Hotel_Name'),
    photo: textAt(hotel, 'Image'),
    currency: textAt(hotel, 'Currency'),
    region: textAt(hotel, 'Region'),
    rooms: elementsAt(hotel, 'Room').map(adaptRoom),
    sessionId: textAt(answer, 'SessionID'),
  }));

const plainName = (name: string): string => name.trim().toLowerCase();

/** Gives a hotel's offers the photos and descriptions of its rooms data file. */
export const withRoomsData = (hotel: BookingAvailabilityModel, file: RoomsData): BookingAvailabilityModel => {
  const byName = new Map(Object.entries(file).map(([name, room]) => [plainName(name), room]));
  const rooms = hotel.rooms.map((offer) => {
    const room = byName.get(plainName(offer.name));
    return room ? { ...offer, photos: room.images?.length ? room.images : [''], description: room.description } : offer;
  });
  return { ...hotel, rooms };
};
