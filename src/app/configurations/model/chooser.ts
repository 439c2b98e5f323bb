import type { StyleMap } from './values';

export type ChooserAction = 'book' | 'bookSite' | 'loyalty' | 'safety' | 'search';

interface ChooserTile {
  /** Id of the property; a tile without one is not tappable. */
  readonly id?: number;
  readonly name: string;
  readonly picture: string;
  readonly stars?: number;
}

/** The page on which a group's guest chooses a property. */
export interface ChooserRecord {
  /** The tile layout: one per row, two per row, rows that fill the screen, or plain buttons. */
  readonly look: 'rows' | 'grid' | 'bands' | 'buttons';
  readonly tiles: readonly ChooserTile[];
  readonly nameStyle?: StyleMap;
  /** File name of the background picture. */
  readonly background?: string;
  /** File names of the slideshow at the top. */
  readonly slides?: readonly string[];
  readonly badge?: string;
  readonly brands?: readonly string[];
  readonly actions?: readonly ChooserAction[];
  /** Shows a two-line notice at the bottom. */
  readonly notice?: boolean;
}
