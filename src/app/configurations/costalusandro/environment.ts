import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'costalusandro', additionalBookingTypes: { vidaZeduro: true, iHost: true } };
