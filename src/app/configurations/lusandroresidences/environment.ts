import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'lusandroresidences', additionalBookingTypes: { iHost: true } };
