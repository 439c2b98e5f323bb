/*
 * Names the Querrow property and switches on its didoraz reservations.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'querrow', didorazReservations: true };
