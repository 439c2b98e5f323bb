/*
 * Names the property costalusandro and turns on two additional booking types.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'costalusandro', additionalBookingTypes: { vidaZeduro: true, iHost: true } };
