import type { FacilityRecord } from './facility-record';
import type { NumberOrText } from './number-or-text';

/** A button that names its target: a node of the page tree, a facility, a web address and so on, as `link_type` says. */
export interface BannerLink {
  readonly link_type?: number;
  readonly link?: NumberOrText;
  readonly url?: string;
  readonly name?: string;
  readonly destination?: string;
  readonly destination_type?: string;
  readonly foreignRestaurantId?: NumberOrText;
  /** Where a detail screen places the button. */
  readonly nameOfClass?: string;
  /** The facility on whose screen the button stands; the screen adds it. */
  readonly facility?: FacilityRecord;
  readonly id?: NumberOrText;
}

/** A button that opens an address. */
export interface ButtonLink {
  readonly name?: string;
  readonly link?: string;
  readonly nameOfClass?: string;
}

/** The screen that a banner announces: its route and matrix parameters. */
export type BannerDestination = readonly [path: string, parameters?: Readonly<Record<string, unknown>>];
