import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = {
  hotelName: 'pellathor',
  additionalBookingTypes: { aleno: true, mindbody: true, iHost: true },
  alenoHotelName: 'Brechthaus',
};
