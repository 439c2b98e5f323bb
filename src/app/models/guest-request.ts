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

export interface AmenityRequest extends GuestServiceRequest {
  readonly type: NumberOrText;
}

export interface AmenityType {
  readonly id: NumberOrText;
  readonly name: string;
  readonly groupName?: string;
}

/** A kind of transport, or a destination. */
export interface TransportChoice {
  readonly id: NumberOrText;
  readonly name: string;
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
