/*
 * Types the settings of the loyalty pages: the benefit table, the form dropdowns, the history
 * menu, the vouchers and the tier cards. Texts and pictures that depend on the tier go through
 * `ByTier`, while the benefit table has its own fixed columns in `BenefitRow`.
 */
import type { ByLanguage, ByProperty, StyleMap } from './values';

/** A tier's cell in the benefit table: a tick, a text or nothing. */
export type BenefitCell = boolean | string;

export interface BenefitRow {
  readonly label: string;
  readonly preferred?: BenefitCell;
  readonly premium?: BenefitCell;
  readonly elite?: BenefitCell;
  readonly platinum?: BenefitCell;
}

export type LoyaltyHistory = 'awards' | 'redemption' | 'facilities' | 'reservations';
export type VoucherStatus = 'Active' | 'Expired' | 'Cancelled' | 'Used';
/**
 * These tiers are not the columns of `BenefitRow`, so a key such as `gold` can't pick a cell from
 * a row.
 */
type LoyaltyTier = 'black' | 'crystal' | 'silver' | 'gold';
/**
 * Tiers may be left out: with `{ gold: 'a.png' }` a lookup of `silver` gives undefined, which the
 * reader has to handle.
 */
export type ByTier<T> = Readonly<Partial<Record<LoyaltyTier, T>>>;

export interface SelectOption {
  readonly label: string;
  /**
   * A number and its text are different values here: 1 and '1' don't match under strict
   * comparison.
   */
  readonly value: string | number;
}

export interface LoyaltyRecord {
  /** Uses the layout for an external tier card instead of the one with cards. */
  readonly secondTemplate?: boolean;
  readonly mainPageImage?: string;
  readonly externalLinkIfNotMember?: string;
  readonly contentContainer?: StyleMap;
  readonly rewardsCardExpanded?: boolean;
  readonly showPartnersCard?: boolean;
  readonly hasAutoRegister?: boolean;

  readonly rewardsTableTitles?: readonly { readonly label: string; readonly class?: string }[];
  readonly rewardsTableInfo?: readonly BenefitRow[];
  readonly showRewardsAsterisk?: boolean;

  readonly hideListButton?: boolean;
  readonly hideCreateButton?: boolean;
  readonly hideInfoContainer?: boolean;
  readonly showLoyaltyNumber?: boolean;

  readonly historyMenuItems?: readonly { readonly label: string; readonly code: LoyaltyHistory }[];
  readonly historyMenuItemStyle?: StyleMap;

  readonly partnersTitle?: string;
  readonly partnersText?: string;

  readonly bookOnlineNowFunctionalityBooking?: boolean;
  readonly createVoucherType?: number;
  readonly linkForCheckAvailability?: ByProperty<string>;
  /**
   * A label map must name all four statuses; leaving out 'Used', say, is a compile error.
   */
  readonly statusLabel?: ByLanguage<Readonly<Record<VoucherStatus, string>>>;

  readonly prefixDropdown?: readonly SelectOption[];
  readonly genderDropdown?: readonly SelectOption[];
  readonly showTermsAndConditions?: boolean;
  readonly showReceiveNews?: boolean;
  readonly showProcessingPersonalData?: boolean;
  readonly termsAndConditionsLink?: string;
  readonly privacyPolicyLink?: string;

  readonly offersImage?: ByTier<string>;
  /**
   * Tiers are optional, but one that is present must supply all four texts.
   */
  readonly translationsMap?: ByTier<Readonly<Record<'title' | 'subtitle' | 'benefits' | 'description', string>>>;
  readonly offersLink?: string;
  readonly cardImages?: ByTier<string>;
  readonly cardTextColor?: ByTier<string>;
}
