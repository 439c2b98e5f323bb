import type { NumberOrText } from './number-or-text';

/** What a booking needs of a facility. */
export interface BookableFacility {
  readonly id?: NumberOrText;
  /** "restaurant", "spa" or "other": the form that books it. */
  readonly bookingType?: string;
}

/** A button whose `link_type` says what it opens: a page-tree node, a facility, a URL and so on. */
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
  /** The facility whose screen shows the button; set by that screen. */
  readonly facility?: BookableFacility;
  readonly id?: NumberOrText;
}

/** A button that opens a URL. */
export interface ButtonLink {
  readonly name?: string;
  readonly link?: string;
  readonly nameOfClass?: string;
}

/** The screen that a banner announces: its route and matrix parameters. */
export type BannerDestination = readonly [path: string, parameters?: Readonly<Record<string, unknown>>];
