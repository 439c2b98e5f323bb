/*
 * Names the property, its didoraz address and one additional booking type.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = {
  hotelName: 'zandrel',
  didorazUrl: 'https://tables.example.com/dinner_reservations/',
  didorazReservations: true,
  additionalBookingTypes: { vidaZeduro: true },
};
