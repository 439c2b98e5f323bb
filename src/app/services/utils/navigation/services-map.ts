import type { RoutedServiceCode } from '../../../models/service-code';

/** The route for each lower-case service code. */
export const servicesMap: Readonly<Record<string, string>> = {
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
} satisfies Record<RoutedServiceCode, string>;
