/*
 * Names the property in lower case and switches its didoraz reservations on.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'yavrel', didorazReservations: true };
