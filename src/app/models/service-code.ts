/** The codes of service nodes that open a route of `servicesMap`. */
export type RoutedServiceCode =
  | 'amenity'
  | 'booking'
  | 'calendar'
  | 'calendarotherview'
  | 'checkin'
  | 'checkin2'
  | 'cleaning'
  | 'consolidationservice'
  | 'contactme'
  | 'cuisine'
  | 'earlyco'
  | 'feedback'
  | 'laundry'
  | 'loyalty'
  | 'maintenance'
  | 'mystay'
  | 'offergeneral'
  | 'pickmyluggage'
  | 'rentalmanagement'
  | 'roomservice'
  | 'shoppingcart'
  | 'transportation'
  | 'wakeup'
  | 'weather';

/** Codes that the navigator or the side menu acts on itself. */
type ActionCode = 'contactus' | 'directions' | 'dreamservice' | 'myprofile' | 'offerperday' | 'reservationrestaurant' | 'tipperday';

/** Codes of single properties' pages, which open through the set's `dictionary`. */
type PropertyCode = 'Casino Points' | 'employerstips' | 'findflight' | 'lost' | 'reservationnewfacility3';

/** The codes that our own page trees use. Codes are compared in lower case, and a fetched tree may hold any text. */
export type ServiceCode = RoutedServiceCode | ActionCode | PropertyCode | 'ShoppingCart';
