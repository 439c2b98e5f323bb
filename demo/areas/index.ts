/*
 * Collects the areas of the back end, each a function that adds its routes to a server, in one
 * list. An area has to be imported and also listed to be part of it.
 */
import { account } from './account.ts';
import type { Area } from './area.ts';
import { booking } from './booking.ts';
import { bookings } from './bookings.ts';
import { checkIn } from './check-in.ts';
import { countries } from './countries.ts';
import { cruise } from './cruise.ts';
import { cuisine } from './cuisine.ts';
import { daily } from './daily.ts';
import { dining } from './dining.ts';
import { events } from './events.ts';
import { facilities } from './facilities.ts';
import { group } from './group.ts';
import { keys } from './keys.ts';
import { login } from './login.ts';
import { loyalty } from './loyalty.ts';
import { maps } from './maps.ts';
import { messages } from './messages.ts';
import { offers } from './offers.ts';
import { rentalManagement } from './rental-management.ts';
import { requests } from './requests.ts';
import { resort } from './resort.ts';
import { shops } from './shops.ts';
import { specificHotelPages } from './specific-hotel-pages.ts';
import { stay } from './stay.ts';
import { weather } from './weather.ts';

/**
 * Order counts where two areas' routes match the same request, as Hono runs matching handlers in
 * the order of registration. The list is alphabetical, which also puts the cruise ahead of the
 * resort; a new area with overlapping routes needs its place chosen.
 */
export const areas: readonly Area[] = [
  account,
  booking,
  bookings,
  checkIn,
  countries,
  // Before the resort, whose routes match the ship's ids too.
  cruise,
  cuisine,
  daily,
  dining,
  events,
  facilities,
  group,
  keys,
  login,
  loyalty,
  maps,
  messages,
  offers,
  rentalManagement,
  requests,
  resort,
  shops,
  specificHotelPages,
  stay,
  weather,
];
