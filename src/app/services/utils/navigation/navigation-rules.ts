import type { NodeLink } from '../../../models/node-link';
import type { NumberOrText } from '../../../models/number-or-text';
import type { LinkRoad } from '../outside/link-opener.service';

/** What differs between those who open nodes. */
export interface NavigationRules {
  /** Honour the set's switches for the list page and the newer detail screen. */
  readonly newScreens?: boolean;
  /** Show content that stands for no product in the older detail screen all the same. */
  readonly plainContent?: boolean;
  /** Open a map that says so as the list of its categories. */
  readonly listMaps?: boolean;
  readonly galleries?: boolean;
  /** Lead to the start for the root, and show what can be found for an id that names no node. */
  readonly rootAndMissing?: boolean;
  /** Opens a facility's node in the navigator's place, so that its banner can come first. */
  readonly bannerFirst?: (id: NumberOrText, link: NodeLink) => Promise<void>;
  /** Remember the opened list for the way back after an order. */
  readonly rememberPath?: boolean;
  /** Services that have no screen of their own. */
  readonly services: readonly ('directions' | 'myprofile')[];
  /** How links to the outside open. */
  readonly advert: LinkRoad;
}

export const TILES: NavigationRules = { newScreens: true, galleries: true, services: [], advert: 'tile' };

/** Entries of a list that lead to content or outside the app. */
export const LIST_TILES: NavigationRules = { ...TILES, plainContent: true, advert: 'link' };

export const MESSAGES: NavigationRules = { listMaps: true, rootAndMissing: true, services: ['directions'], advert: 'plain' };

export const FLOW_BUTTONS: NavigationRules = {
  ...MESSAGES,

  rememberPath: true,
  services: ['directions', 'myprofile'],
  advert: 'flowButton',
};
