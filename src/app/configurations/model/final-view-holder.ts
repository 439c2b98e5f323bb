import type { DetailsField, StyleMap } from './values';

/** A button's position on a facility's page. */
export type ButtonPosition = 'image' | 'info' | 'infoleft' | 'list_menu' | 'bottom' | 'restaurantMenu';

/** Detail screens, and the list items that lead to them. */
export interface FinalViewHolderRecord {
  readonly customHeader?: boolean;
  readonly finalViewHolderCSS?: string;

  readonly finalViewFacilityCSS?: string;
  /** Only false selects the full-screen layout. */
  readonly finalViewFacilityNormal?: boolean;
  readonly finalViewFacilityMapBtnStyle?: StyleMap;
  readonly finalViewFacilitySliderLockSwipes?: boolean;
  /** Places each button of a facility by its position class. */
  readonly newBtnSystem?: boolean;
  readonly finalViewFacilityBookBtnTop?: boolean;
  readonly finalViewFacilityButtonLinkFill?: 'solid' | 'outline' | 'clear';
  readonly showPrice?: boolean;
  readonly finalViewFacilityDirections?: boolean;
  readonly customImage?: boolean;
  readonly customImageSrc?: string;
  readonly hideTabBar?: boolean;

  readonly finalViewHolderContainer?: StyleMap;
  readonly itemStyle?: StyleMap;
  readonly imageContainerStyle?: StyleMap;
  readonly imageStyle?: StyleMap;
  readonly showWorkingHours?: boolean;
  readonly workingHoursStyle?: StyleMap;
  readonly titleContainerStyle?: StyleMap;
  readonly captionStyle?: StyleMap;
  readonly subtitleStyle?: StyleMap;
  readonly customImageStyle?: StyleMap;
  readonly oddStyle?: string;
  readonly evenStyle?: string;
  readonly secondStyleIds?: readonly string[];
  readonly secondItemStyle?: StyleMap;
  readonly secondImageContainerStyle?: StyleMap;
  readonly secondTitleContainerStyle?: StyleMap;
  readonly secondCaptionStyle?: StyleMap;
  readonly secondSubtitleStyle?: StyleMap;

  readonly facilityDefaultImage?: string;
  readonly leftButtonImg?: string;
  readonly restaurantMenusButtonPosition?: ButtonPosition;

  readonly eventDetailPageCssClass?: string;
  /** Style class of the form that reserves a treatment. */
  readonly spaPageCssClass?: string;
  readonly finalViewPoiCssClass?: string;
  readonly finalViewPoiTopCssClass?: string;
  /** The rows that a dish's details show. */
  readonly detailsListConfig?: readonly DetailsField[];
}
