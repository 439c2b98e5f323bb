import type { DetailsField, StyleMap } from './values';

export type ProfileMenuFunction =
  'onLogout' | 'onTipPerDay' | 'onOfferPerDay' | 'onUnlickBooking' | 'onEditMyGDPR' | 'onCheckIn' | 'onAccountDeletion';

export type ProfileMenuCondition = 'hasCheckInDate';

/** An entry of the profile menu. Its label stands as written; a path wins over a function. */
export interface ProfileMenuItem {
  readonly label: string;
  readonly path?: string;
  readonly function?: ProfileMenuFunction;
  readonly criteria?: ProfileMenuCondition;
}

export interface ProfileRecord {
  readonly profileMenu?: readonly ProfileMenuItem[];
  /** Entries that follow those of the page tree. */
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
