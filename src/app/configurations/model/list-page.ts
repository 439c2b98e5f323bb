import type { ByNode } from './values';
import type { ReservationType } from './reservations';

export interface ListPageRecord {
  /** Selects which property's list styles apply. */
  readonly cssClassName?: string;
  readonly showCustomHeader?: boolean;
  readonly differentClassHeaderIds?: ByNode<string>;
  readonly differentClassIds?: ByNode<string>;
  readonly showImageHeader?: boolean;
  readonly pageImgPerId?: ByNode<string>;
  /** The header shows the image of the item that opened the page. */
  readonly getGroupImage?: boolean;
  /** The node to show when the URL names none. */
  readonly activitiesId?: number;
  readonly hideBackButtonIds?: readonly number[];
  /** URL prefix for the items' image file names. */
  readonly imgSrc?: string;
  readonly showBookingsButton?: boolean;
  readonly reservationsNavigateKey?: ReservationType;
  readonly showResultsCount?: boolean;
}
