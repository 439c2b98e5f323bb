import type { NumberOrText } from './number-or-text';

export interface HotelRequest {
  /** What the guest typed. */
  readonly search?: string;
}

/** A group of properties, in display order. */
export interface HotelGroup {
  readonly groupName?: string;
  readonly groupData: readonly HotelRecord[];
  readonly backgroundUrl?: string;
}

export interface HotelRecord {
  readonly id: NumberOrText;
  /** The guest may choose it. */
  readonly allowNavigation?: boolean;
  readonly image?: string;
  readonly place?: string;
  readonly title?: string;
  readonly name?: string;
  readonly subtitle?: string;
}
