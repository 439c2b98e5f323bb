const ROUTES = {
  roomservice: '/tabs/home/select-day-and-time',
  offergeneral: '/tabs/home/offers',
  checkin: '/fast-check-in',
  checkin2: '/no-paper-fast-check-in',
  weather: '/tabs/home/weather',
  amenity: '/tabs/home/amenities',
  transportation: '/tabs/home/transport',
  loyalty: '/tabs/home/loyalty',
  calendarotherview: '/tabs/home/events2',
  calendar: '/tabs/home/events1',
  wakeup: '/tabs/home/wake-up',
  pickmyluggage: '/tabs/home/luggage',
  laundry: '/tabs/home/laundry',
  maintenance: '/tabs/home/maintenance',
  cleaning: '/tabs/home/cleaning',
  contactme: '/tabs/home/contact',
  booking: '/tabs/home/booking',
  shoppingcart: '/tabs/home/bike-shop-list',
  cuisine: '/tabs/home/cuisine',
  mystay: '/my-stay',
  earlyco: '/tabs/home/checkout',
  feedback: '/feedback',
  consolidationservice: '/tabs/home/my-list-reservations',
  rentalmanagement: '/tabs/home/rental-management',
};

/** The route for each lower-case service code. */
export const servicesMap: Readonly<Record<string, string>> = ROUTES;

/** Codes that the navigator or the side menu acts on itself. */
type ActionCode = 'contactus' | 'directions' | 'dreamservice' | 'myprofile' | 'offerperday' | 'reservationrestaurant' | 'tipperday';

/** Codes of single properties' pages, which open through the set's `dictionary`. */
type PropertyCode = 'Casino Points' | 'employerstips' | 'findflight' | 'lost' | 'reservationnewfacility3';

/** The codes that our own page trees use. Codes are compared in lower case, and a fetched tree may hold any text. */
export type ServiceCode = keyof typeof ROUTES | ActionCode | PropertyCode | 'ShoppingCart';
