/*
 * Gives the property's hotel name and turns on one reservation flag.
 */
import type { PropertyEnvironment } from '../model';

export const environment: PropertyEnvironment = { hotelName: 'silvanu', didorazReservations: true };
