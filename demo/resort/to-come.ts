/** Nodes that nothing links to yet, each with the route that it waits for. A test fails once that route exists. */
export const TO_COME: Readonly<Record<number, string>> = {
  // Food orders
  52: '/tabs/home/select-day-and-time',
  // Requests
  51: '/tabs/home/wake-up',
  53: '/tabs/home/amenities',
  54: '/tabs/home/cleaning',
  55: '/tabs/home/maintenance',
  56: '/tabs/home/transport',
  58: '/tabs/home/laundry',
  59: '/tabs/home/luggage',
  92: '/feedback',
  97: '/tabs/home/checkout',
  // Maps and weather
  70: '/tabs/home/map',
  71: '/tabs/home/supermap',
  72: '/tabs/home/supermap',
  90: '/tabs/home/weather',
};
