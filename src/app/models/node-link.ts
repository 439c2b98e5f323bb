import type { BannerLink } from './banner-link';
import type { FacilityRecord } from './facility-record';
import type { NumberOrText } from './number-or-text';
import type { ResultOf } from './result-envelope';

type ProductType = 'facility' | 'facilitycategory' | 'facilitycategorygroup';

/** Maps a page-tree node to a back-end product. */
export interface NodeLink {
  readonly node: NumberOrText;
  readonly productType: ProductType;
  /** Id of the facility or of the category. */
  readonly product?: NumberOrText;
  /** Key of the group of categories, such as "spa". */
  readonly group?: string;
}

export type NodeLinkResult = ResultOf<readonly NodeLink[]>;

export interface FacilityCategory {
  readonly name?: string;
  readonly facilities?: readonly FacilityRecord[];
}

/** A category as a member of a group. */
export interface FacilityGroup extends FacilityCategory {
  readonly subtitle?: string;
  readonly image?: string;
  readonly category_button_color?: string;
  readonly Banner?: string;
  readonly bannerlinks?: readonly BannerLink[] | null;
}
