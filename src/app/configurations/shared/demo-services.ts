import { service } from './page-tree';

/** The services that the two demonstration properties have under the same ids. */
export const demoServices = () => ({
  21: service('calendar'),
  23: service('checkin'),
  24: service('pickmyluggage'),
  25: service('roomservice'),
  28: service('feedback'),
  30: service('transportation'),
  56: service('ShoppingCart'),
  57: service('amenity', 'Amenities'),
  58: service('maintenance'),
  59: service('cleaning'),
  60: service('wakeup'),
  61: service('laundry'),
  62: service('earlyco'),
  67: service('weather'),
  75: service('offergeneral'),
  78: service('booking'),
});
