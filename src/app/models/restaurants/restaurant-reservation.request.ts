import type { NumberOrText } from '../number-or-text';
import type { IhostLocation } from './restaurants-availability.request';

interface Party {
  readonly name: string;
  readonly roomNumber: string;
  readonly adults: number;
  readonly children: number | null;
  readonly babyChair: number | null;
  readonly status: number;
}

export interface DidorazRestaurantReservationRequest extends Party {
  readonly resortId?: NumberOrText;
  readonly restaurantId: number;
  readonly areaId?: NumberOrText;
  readonly extCustId: null;
  readonly servingPeriodId?: NumberOrText;
  /** The restaurant's local time, despite the trailing "Z". */
  readonly reservationDateTime: string;
  readonly bookingDateTime: string;
  readonly ruleID?: NumberOrText;
  readonly reservationDetails: readonly DidorazReservationDetails[];
}

interface DidorazReservationDetails extends Party {
  readonly id: number;
  readonly comments?: string;
  readonly packages: string;
  readonly arrival: null;
  readonly departure: null;
  readonly isGroup: boolean;
  readonly resortReservationId?: NumberOrText | null;
  readonly customerId: null;
}

export interface IhostRestaurantReservationRequest {
  readonly email?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly phone?: string;
  /** "yyyy-MM-dd HH:mm:ss" */
  readonly selectedTime: string;
  readonly covers: number;
  readonly notes?: string;
  readonly restaurantId: number;
  readonly language: string;
  readonly categoryInfo?: IhostLocation;
  readonly tableName?: NumberOrText;
}

export interface RestaurantReservationReply {
  /** Only iHost returns a booking id. */
  readonly reservationId?: NumberOrText;
  /** Present when refused: a JSON string whose `message` is the reason. */
  readonly exceptionMessage?: string;
}
