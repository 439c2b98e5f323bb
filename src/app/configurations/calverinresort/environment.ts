/*
 * Names the property calverinresort and turns on activities as an additional booking type.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = {
  hotelName: 'calverinresort',
  additionalBookingTypes: { activities: true },
};
