import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = {
  hotelName: 'pellathor',
  additionalBookingTypes: { aleno: true, mindbody: true, iHost: true },
};
