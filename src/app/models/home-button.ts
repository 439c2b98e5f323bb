import type { FlowButton } from '../configurations/model';
import type { PageTreeLink } from './page-tree';

/** A home screen tile: a link of the Root node, merged with its target node's fields. */
export interface HomeButton extends Pick<PageTreeLink, 'id' | 'title' | 'destination'> {
  readonly image: string | null;
  readonly caption?: string;
  readonly subtitle?: string;
  /** Maps only; each flag is present only if the map node sets it. */
  readonly ResortMap?: boolean;
  readonly isList?: PageTreeLink['isList'];
  readonly poiMap?: boolean;
}

/** A quick action: a link of the page tree, or one that the property's configuration adds. */
export type HomeFlowButton = FlowButton & Partial<Pick<PageTreeLink, 'id' | 'title' | 'destination'>>;
