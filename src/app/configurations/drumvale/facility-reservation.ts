/*
 * Takes the shared table-order-to-room record as it is, without settings of its own.
 */
import type { FacilityReservationRecord } from '../model';
import { tableOrderToRoom } from '../shared/food-order';

export const facilityReservation: FacilityReservationRecord = tableOrderToRoom;
