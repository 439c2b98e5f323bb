/*
 * Names the property and enables the vidaZeduro booking type with its test flag set.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = {
  hotelName: 'vazereduz',
  additionalBookingTypes: { vidaZeduro: true },
  vidaZeduroTest: true,
};
