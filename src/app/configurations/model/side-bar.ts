import type { ByProperty, StyleMap } from './values';

export type SideMenuFunction = 'onEditMyGdpr' | 'onCheckIn' | 'navigateToRootAndLogout';

/** A side menu entry. A link takes precedence over a function. */
export interface SideMenuItem {
  readonly label: string;
  readonly icon?: string;
  readonly image?: string;
  readonly link?: string;
  readonly function?: SideMenuFunction;
  readonly notificationBadge?: boolean;
}

/** A row of the profile block. A key equal to the field's value gives the text to show instead, as in `NO: 'N/A'`. */
export interface ProfileRow {
  readonly label: string;
  readonly keyValue: string;
  readonly [value: string]: string;
}

export interface SideBarRecord {
  readonly side?: 'start' | 'end';
  readonly mainMenuCssClass?: string;
  readonly mainButtonsCssClass?: string;
  readonly profileInfoCssClass?: string;
  readonly customCloseBtn?: string;
  readonly customCloseBtnSpecificHotelId?: ByProperty<string>;
  readonly closeBtnStyle?: StyleMap;
  readonly backButtonColor?: string;
  readonly menuItems?: readonly SideMenuItem[];
  readonly specificHotelMenuItems?: ByProperty<readonly SideMenuItem[]>;
  /** The entries above show only to guests who are logged in. */
  readonly menuItemsNeedLogin?: boolean;
  readonly menuItemsBottom?: readonly SideMenuItem[];
  readonly labelStyle?: StyleMap;
  readonly hideDetailIcon?: boolean;
  readonly showSideBarImage?: boolean;
  readonly logoutImg?: string;
  readonly redirectAfterLogout?: string;
  readonly listMap?: readonly ProfileRow[];
  readonly profileInfoLabelStyle?: StyleMap;
  readonly hideProfileInfoSpecificHotelId?: ByProperty<boolean>;
  readonly hideAccountDelete?: boolean;
}
