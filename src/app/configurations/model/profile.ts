import type { DetailsField, StyleMap } from './values';

export type ProfileMenuFunction =
  'onLogout' | 'onTipPerDay' | 'onOfferPerDay' | 'onUnlickBooking' | 'onEditMyGDPR' | 'onCheckIn' | 'onAccountDeletion';

export type ProfileMenuCondition = 'hasCheckInDate';

/** A profile menu entry. Its label is not translated; a path takes precedence over a function. */
export interface ProfileMenuItem {
  readonly label: string;
  readonly path?: string;
  readonly function?: ProfileMenuFunction;
  readonly criteria?: ProfileMenuCondition;
}

export interface ProfileRecord {
  readonly profileMenu?: readonly ProfileMenuItem[];
  /** Entries appended after the page tree's. */
  readonly profileMenuEndItems?: readonly ProfileMenuItem[];
  readonly detailsListConfig?: readonly DetailsField[];
  readonly profileMenuImage?: string;
  readonly myDetailsImage?: string;
  readonly reservationDetailsImage?: string;
  /** The logo on every image header. */
  readonly logoUrl?: string;
  readonly logoStyle?: StyleMap;
  readonly showMainPageBackButton?: boolean;
}
