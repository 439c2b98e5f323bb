import type { NumberOrText } from './number-or-text';

/** A guest's service request for a time range; times as "yyyy-MM-dd HH:mm". */
export interface GuestServiceRequest {
  readonly from: string;
  readonly to: string;
  readonly text: string | null;
  readonly lang?: string;
}

export interface WakeUpRequest {
  readonly date: string;
  readonly text: string | null;
  readonly lang?: string;
}

/** A request for one amenity, or about one kind of fault. */
export interface TypedRequest extends GuestServiceRequest {
  readonly type: NumberOrText;
}

/** An entry of a request form's list: a kind of fault or of transport, a destination or an amenity. */
export interface RequestChoice {
  readonly id: NumberOrText;
  readonly name: string;
}

export interface AmenityType extends RequestChoice {
  readonly groupName?: string;
}

export interface TransportRequest {
  readonly executeAt: string;
  readonly type: NumberOrText;
  readonly destination: NumberOrText;
  readonly requestComment: string | null;
  /** Head counts, as strings. */
  readonly people: string;
  readonly children: string;
  readonly lang?: string;
}
