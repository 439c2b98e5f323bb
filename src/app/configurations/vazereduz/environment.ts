import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'vazereduz', additionalBookingTypes: { vidaZeduro: true } };
