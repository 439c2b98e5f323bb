import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'pemmory', additionalBookingTypes: { pemmory: true } };
