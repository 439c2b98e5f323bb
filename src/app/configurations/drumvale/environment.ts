/*
 * Names the property drumvale and turns on activities as an additional booking type.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'drumvale', additionalBookingTypes: { activities: true } };
