import type { ByProperty, StyleMap } from './values';

export type TabAction = 'profileAction' | 'openBooking' | 'onLoyalty' | 'whatsAppAction' | 'goToMap' | 'onCall';

/** A tab bar entry. A path takes precedence over an action. */
export interface TabButton {
  readonly label: string;
  readonly src?: string;
  readonly icon?: string;
  /** Determines which entry is highlighted. */
  readonly code?: string;
  readonly homeRoot?: boolean;
  readonly path?: string;
  readonly action?: TabAction;
  readonly hotelIds?: readonly number[];
  readonly notificationBadge?: boolean;
}

export interface TabsRecord {
  /** Only false hides the bar. */
  readonly tabBarEnabled?: boolean;
  readonly tabBarEnabledSpecificHotelId?: ByProperty<boolean>;
  readonly cssClassName?: string;
  readonly tabBarColor?: 'primary' | 'secondary';
  readonly tabBarSryle?: StyleMap;
  readonly showLabels?: boolean;
  readonly labelStyle?: StyleMap;
  readonly imgStyle?: StyleMap;
  readonly buttons?: readonly TabButton[];
  /** Entries show only for the properties in their `hotelIds`. */
  readonly specificHotelButtonsAction?: boolean;
  readonly rightSideButtons?: readonly TabButton[];
  readonly specificHotelRightButtonsAction?: boolean;
  readonly onCallNumber?: ByProperty<string>;
}
