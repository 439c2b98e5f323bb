import type { NumberOrText } from '../number-or-text';

export interface SpaTimePeriod {
  readonly id?: NumberOrText;
  readonly description?: string;
  readonly timeFrom?: string;
}

/** A gender or a stage. */
export interface SpaOption {
  readonly id?: NumberOrText;
  readonly defaultSelection?: boolean;
}

interface TeeTime {
  readonly idType?: NumberOrText;
  readonly start?: string;
  readonly idResource?: NumberOrText;
}

/** A start time that the spa or the golf club offers. */
export interface AvailableTime {
  /** Such as "2030-05-01T10:30:00". */
  readonly localizedDateFromTime?: string;
  /** Golf only; the first is booked. */
  readonly types?: readonly TeeTime[];
}

/** The spa takes its row back with the two members that the app has added. */
export interface LabelledTime extends AvailableTime {
  readonly timeLabel: string;
  readonly index: string;
}

interface SlotSearch {
  readonly guests: number;
  /** "yyyy-MM-dd": as a timestamp it would name another day in some time zones. */
  readonly selectedDate: string;
}

export interface SpaSlotSearch extends SlotSearch {
  /** The day and the period's start. */
  readonly date: string;
  readonly timePeriod?: NumberOrText;
  readonly timePeriodName?: string;
}

export interface GolfSlotSearch extends SlotSearch {
  readonly idResource: string;
}

export interface MervanaSpaAvailabilityRequest {
  readonly date: string;
  readonly timePeriodId?: NumberOrText;
  readonly numberOfPeople: number;
  readonly serviceId: number;
  readonly revenueCenterId: number;
}

export interface MervanaSpaReservationRequest {
  readonly periodId?: NumberOrText;
  readonly availability: LabelledTime;
  readonly comments?: string;
  readonly genderId: NumberOrText;
  readonly stageId: NumberOrText;
}

export interface GolfManagerAvailabilityRequest {
  readonly date: string;
  readonly slots: number;
  readonly idResource: string;
}

/** One player's part of a tee time. */
export interface GolfManagerReservationRequest extends TeeTime {
  readonly name: string | null;
}
