/*
 * Adds four optional flags to the food-order settings, whose keys it inherits unchanged.
 */
import type { FoodOrderRecord } from './food-order';

export interface FacilityReservationRecord extends FoodOrderRecord {
  readonly showCouvertInput?: boolean;
  readonly showDateTimePicker?: boolean;
  readonly tableAsInput?: boolean;
  readonly redirectToFacilityId?: boolean;
}
