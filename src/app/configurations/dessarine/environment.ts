/*
 * Names the property dessarine and turns on activities as an additional booking type.
 */
import type { PropertyEnvironment } from '../../../environments/environment';

export const environment: PropertyEnvironment = { hotelName: 'dessarine', additionalBookingTypes: { activities: true } };
