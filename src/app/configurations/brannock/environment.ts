import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'brannock', additionalBookingTypes: { vidaZeduro: true, iHost: true } };
