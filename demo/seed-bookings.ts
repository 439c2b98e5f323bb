/*
 * Builds the bookings that one demo guest starts with: a fixed table of rows placed relative to
 * today, and a dinner for each day of the present stay. seedBookingsOf turns a row's day offset
 * and hour into a one-hour slot and lays the row's remaining fields over it. The dates follow from
 * the clock at the time of the call, so the mix of past and coming entries is the same on
 * whichever day the demo runs.
 */
import { addDays, addHours, eachDayOfInterval, setHours, startOfToday } from 'date-fns';
import type { NewBooking, Provider } from './booking.ts';
import { type Guest, presentStay } from './guests.ts';

/**
 * The ids 101 and 103 are those of the same restaurants in demo/resort/tables.ts and have to stay
 * in step with them.
 */
const THALASSA = { id: 101, type: 'RESTAURANT', image: 'restaurant-terrace-sea.jpg' } as const;
const KUMO = { id: 103, type: 'RESTAURANT', image: 'restaurant-sushi-counter.jpg' } as const;
const MASSAGE = { id: 201, type: 'SPA', image: 'spa-massage-oil.jpg' } as const;
const DIVE = { id: 302, type: 'FACILITY', image: 'diving-reef.jpg' } as const;
const SAILING = { id: 303, type: 'FACILITY', image: 'sailing-bay.jpg' } as const;
const WINE = { id: 705, type: 'EVENTS', image: 'bar-pier-sunset.jpg' } as const;

/**
 * The amounts add up: 24.00 + 28.00 + 3.00 room charge = 55.00. A product's price is for its whole
 * quantity, not for one piece.
 */
const SUPPER = {
  products: [
    { food: 'Greek salad', quantity: 2, totalPricePerProduct: '24.00', foodAllergies: 'Sesame' },
    { food: 'Grilled sea bream', quantity: 1, totalPricePerProduct: '28.00', comments: 'With the lemon on the side' },
  ],
  orderComments: 'On the balcony, please.',
  roomCharge: '3.00',
  totalPrice: '55.00',
};
const DRINKS = { products: [{ food: 'Lemonade', quantity: 2, totalPricePerProduct: '9.00' }], roomCharge: 0, totalPrice: '9.00' };

/** An hour for two. */
const slot = (day: Date, hour: number) => ({ start: setHours(day, hour), end: addHours(setHours(day, hour), 1), persons: 2 });

/** The day is counted from today. */
type Row = readonly [provider: Provider, day: number, hour: number, title: string, rest?: Partial<NewBooking>];

/**
 * Days run from -2 to 4, and no row takes the hour from 20:00, which belongs to the dinners added
 * below. A row without a status leaves that field out of the booking.
 */
const ROWS: readonly Row[] = [
  ['property', 1, 10, 'Olive oil massage', { place: 'Spa', status: 'proposed', entity: MASSAGE, request: { class: 'Reservation' } }],
  ['property', 0, 18, 'Wine and cheese', { place: 'Salt Bar', entity: WINE, request: { class: 'Reservation' } }],
  ['property', 0, 9, 'Extra towels', { status: 'pending', request: { class: 'Amenity' } }],
  ['property', -1, 22, 'Room service', { request: { class: 'RoomService', order: SUPPER } }],
  ['property', -1, 15, 'Order to the table', { place: 'The Olive Press', request: { class: 'FacilityFoodService', order: DRINKS } }],
  ['property', -2, 17, 'Call me back', { status: 'cancelled', request: { class: 'ContactMe' } }],
  ['aleno', 2, 13, 'Lunch at The Olive Press', { place: 'The Olive Press' }],
  ['aleno', -1, 18, 'Drinks at Salt Bar', { place: 'Salt Bar', status: 'cancelled' }],
  ['iHost', 1, 13, 'Lunch at Kumo', { place: 'Kumo', entity: KUMO }],
  ['iHost', 3, 18, 'Drinks at Salt Bar', { place: 'Salt Bar', status: 'pending' }],
  ['iHost', -1, 12, 'Lunch at The Olive Press', { place: 'The Olive Press', status: 'cancelled' }],
  ['restaurantBookings', 4, 13, 'Lunch at The Olive Press', { place: 'The Olive Press', status: 'pending', price: 20 }],
  ['restaurantBookings', 2, 18, 'Early supper at Kumo', { place: 'Kumo', price: 60 }],
  ['restaurantBookings', -1, 18, 'Drinks at Salt Bar', { place: 'Salt Bar', status: 'cancelled', price: 0 }],
  ['mindbody', 2, 16, 'Deep tissue massage', { place: 'Eleni' }],
  ['mindbody', 4, 10, 'After-sun face care', { place: 'Marina' }],
  ['merrowe', 0, 11, 'Olive oil massage', { entity: MASSAGE }],
  ['merrowe', -1, 16, 'Hammam ritual', { status: 'cancelled' }],
  ['vidaZeduro', 0, 15, 'Sailing lesson', { entity: SAILING }],
  ['vidaZeduro', 3, 10, 'First dive', { entity: DIVE, status: 'pending' }],
  ['vidaZeduro', -1, 9, 'Island by boat', { status: 'cancelled' }],
  ['morvayne', 1, 7, 'Sunrise yoga', { place: 'on the pier' }],
  ['morvayne', 3, 17, 'Aqua fitness', { place: 'in the long pool' }],
  ['morvayne', -1, 7, 'Pilates', { place: 'in the garden', status: 'cancelled' }],
  ['timeslots', 1, 9, 'Tennis', { price: 18 }],
  ['timeslots', 4, 17, 'Padel', { status: 'pending', price: 24 }],
  ['timeslots', -1, 8, 'Paddle board', { status: 'cancelled', price: 15 }],
  ['pemmory', 2, 9, 'Island by boat'],
  ['pemmory', 4, 9, 'Vineyards in the hills', { status: 'cancelled' }],
];

/** Ada Marlow starts with a table on each evening of her stay, and with entries at every other provider. */
export const seedBookingsOf = (guest: Guest): NewBooking[] => {
  const stay = presentStay(guest);
  // A guest without a present stay, or with another customer id, starts with an empty list.
  if (!stay || guest.customerId !== '5014') return [];
  // The timestamps are in seconds, hence the factor 1000. The interval includes both ends, so a
  // stay from the 1st to the 4th gives four dinners, one of them on the day of departure.
  const days = eachDayOfInterval({ start: stay.checkInDateTimestamp * 1000, end: stay.checkOutDateTimestamp * 1000 });
  // slot changes the hour and leaves the minutes, so it needs days that begin at midnight, as
  // startOfToday and eachDayOfInterval give them. Offset 2 with hour 13 becomes 13:00 to 14:00 on
  // the day after tomorrow. In a row, rest is spread last and wins over the fields before it.
  return [
    ...ROWS.map(([provider, day, hour, title, rest]) => ({ provider, title, ...slot(addDays(startOfToday(), day), hour), ...rest })),
    ...days.map(
      (day) => ({ provider: 'didoraz', title: 'Dinner at Thalassa', place: 'Thalassa', entity: THALASSA, ...slot(day, 20) }) as const,
    ),
  ];
};
