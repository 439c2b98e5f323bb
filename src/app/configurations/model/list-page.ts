import type { ByNode } from './values';
import type { ReservationType } from './reservations';

export interface ListPageRecord {
  readonly showCustomHeader?: boolean;
  readonly differentClassHeaderIds?: ByNode<string>;
  readonly differentClassIds?: ByNode<string>;
  readonly showImageHeader?: boolean;
  readonly pageImgPerId?: ByNode<string>;
  /** The header takes the picture of the item through which the guest came. */
  readonly getGroupImage?: boolean;
  /** The node that the page shows when its address names none. */
  readonly activitiesId?: number;
  readonly hideBackButtonIds?: readonly number[];
  /** What stands before the file names of the items' pictures. */
  readonly imgSrc?: string;
  readonly showBookingsButton?: boolean;
  readonly reservationsNavigateKey?: ReservationType;
  readonly showResultsCount?: boolean;
}
