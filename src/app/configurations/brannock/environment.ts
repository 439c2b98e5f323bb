/*
 * Names the property and enables two additional booking types.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'brannock', additionalBookingTypes: { vidaZeduro: true, iHost: true } };
