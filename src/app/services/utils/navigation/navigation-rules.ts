import type { NodeLink } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import type { LinkSource } from '../outside/link-opener.service';

/** Options that differ between the callers that open nodes. */
export interface NavigationRules {
  /** Honour the set's switches for the list page and the newer detail screen. */
  readonly newScreens?: boolean;
  /** Use the older detail screen anyway for content that stands for no product. */
  readonly plainContent?: boolean;
  /** Open a map with the `isList` flag as the list of its categories. */
  readonly listMaps?: boolean;
  /** Open a map with the `PoiMap` flag on the screen that searches the property's places. */
  readonly placeMaps?: boolean;
  /** A link without these flags leaves the choice to the map's node. */
  readonly asksNode?: boolean;
  readonly galleries?: boolean;
  /** Open the first screen for the root node, and a fallback list for an unknown node id. */
  readonly rootAndMissing?: boolean;
  /** Opens a facility's node instead of the navigator, so that its banner can come first. */
  readonly bannerFirst?: (id: NumberOrText, link: NodeLink) => Promise<void>;
  /** Store the opened list's route, to return to it after an order. */
  readonly rememberPath?: boolean;
  /** How external links open. */
  readonly advert: LinkSource;
}

export const TILES: NavigationRules = { newScreens: true, galleries: true, advert: 'tile' };

/** Maps on the home screen. */
export const HOME_MAPS: NavigationRules = { ...TILES, listMaps: true, placeMaps: true };

/** Entries of a list that lead to maps. */
export const LIST_MAPS: NavigationRules = { ...TILES, listMaps: true, asksNode: true };

/** Entries of a list that lead to content or outside the app. */
export const LIST_TILES: NavigationRules = { ...TILES, plainContent: true, advert: 'link' };

export const MESSAGES: NavigationRules = { listMaps: true, rootAndMissing: true, advert: 'plain' };

export const FLOW_BUTTONS: NavigationRules = {
  ...MESSAGES,
  rememberPath: true,
  advert: 'flowButton',
};
