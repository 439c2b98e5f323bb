import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'drumvale', additionalBookingTypes: { activities: true } };
