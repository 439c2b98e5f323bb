import type { OverlayBox } from '../../../configurations/model';
import type { Position } from '../../../models/position';

/** A tile setting, with the limits of one map. */
export interface MapTiles {
  /** URL template. */
  readonly tiles: string;
  readonly credit: string;
  /** 18 by default. */
  readonly maxZoom?: number;
  /** Doesn't repeat the world across the date line. */
  readonly noWrap?: boolean;
}

/** A picture that lies over the tiles and under the pins. */
export interface MapOverlay {
  readonly image: string;
  readonly box: OverlayBox;
}

export interface MapPin {
  readonly position: Position;
  /** URL of the pin's picture. */
  readonly icon: string;
  readonly name?: string;
  /** "small" is the low pin without a shadow, for maps of many places; "facility" is the place that a detail page is about. */
  readonly kind?: 'small' | 'facility';
  /** Shows the name above the pin from the start: for good, or in a pop-up that the guest can close. */
  readonly label?: 'permanent' | 'popup';
  readonly tap?: () => void;
  /** A tap opens a pop-up with the name and this button. */
  readonly button?: { readonly text: string; readonly tap: () => void };
}
