/*
 * Sets the switches of the facility reservation form and takes its payment methods from the shared
 * food-order module.
 */
import type { FacilityReservationRecord } from '../model';
import { paymentMethods } from '../shared/food-order';

export const facilityReservation: FacilityReservationRecord = {
  showRoomInput: true,
  showCouvertInput: true,
  tableAsInput: true,
  redirectToFacilityId: true,
  paymentsMethods: paymentMethods,
};
