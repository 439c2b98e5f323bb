/** Nodes that nothing links to yet, each with the route that it waits for. A test fails once that route exists. */
export const TO_COME: Readonly<Record<number, string>> = {
  // Food orders
  52: '/tabs/home/select-day-and-time',
  // Events
  91: '/tabs/home/events1',
};
