/*
 * Names the group and switches on its own additional booking type.
 */
import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'morvayne', additionalBookingTypes: { morvayne: true } };
