import type { FoodMenu } from '../in-room-dining/food-menu';
import type { NumberOrText } from '../number-or-text';

/** Asks for the menus that a facility serves at its tables. */
export interface FacilityReservationRequest {
  /** "yyyy-MM-dd HH:mm:ss" */
  readonly date: string;
  readonly facilityId: string;
}

export interface FacilityMenuReply {
  /** "0" is a refusal, which `msg` explains. */
  readonly nor?: string;
  readonly msg?: string;
  readonly result?: readonly FoodMenu[];
}

export interface FacilityTablesReply {
  readonly tables?: readonly { readonly tableNumber?: NumberOrText }[];
}
