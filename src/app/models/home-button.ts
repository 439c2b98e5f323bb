import type { FlowButton } from '../configurations/model';
import type { PageTreeLink } from './page-tree';

/** A tile of the home screen: a link of the page tree's Root node with what its target says of itself. */
export interface HomeButton extends Pick<PageTreeLink, 'id' | 'title' | 'destination'> {
  readonly image: string | null;
  readonly caption?: string;
  readonly subtitle?: string;
  /** Of a map; only what the map says of itself is there. */
  readonly ResortMap?: boolean;
  readonly isList?: PageTreeLink['isList'];
  readonly poiMap?: boolean;
}

/** A quick action: a link of the page tree, or one that the property's configuration adds. */
export type HomeFlowButton = FlowButton & Partial<Pick<PageTreeLink, 'id' | 'title' | 'destination'>>;
