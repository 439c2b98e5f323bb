import type { ByNode, StyleMap } from './values';

export type ScrollViewFunction = 'setDefaultScrollView' | 'setWystraScrollView' | 'setPemmoryScrollView';

/** Lists and tiles of page-tree groups. Sizes are in twelfths of a row; node ids are strings. */
export interface ScrollViewHolderRecord {
  /** Selects which property's tile spacing the lists use. */
  readonly cssClassName?: string;
  readonly cssHeaderClassName?: string;
  readonly headerBtn?: string;
  readonly scrollViewHolderPageContainer?: StyleMap;
  readonly showMainImage?: boolean;
  readonly scrollViewFunction?: ScrollViewFunction;
  /** Tiles alternate between one to a column and two; a group's facilities are slides. */
  readonly hasMasonry?: boolean;
  /** What the button on those slides books; without it they have none. */
  readonly slideBooking?: 'appointment' | 'spa';
  /** The nodes whose lists also lead to the table reservation site. */
  readonly dinnerReservationIds?: readonly string[];
  /** Background and tile widths of the social media screens. */
  readonly socialPageStyle?: StyleMap;

  readonly mainScrollViewSize?: number;
  readonly mainScrollViewSizeSpecificIds?: readonly string[];
  readonly mainScrollSecondViewSize?: number;
  readonly facilityGroupSize?: number;
  readonly facilityCategorySize?: number;
  readonly facilityCategoryGroupSize?: number;
  readonly spaGroupSize?: number;

  readonly scrollViewHolderContainer?: StyleMap;
  readonly scrollPoiViewContainer?: StyleMap;
  readonly scrollViewHolderFacilityGroupContainer?: StyleMap;
  readonly scrollViewHolderSingleFacilityContainer?: StyleMap;

  /** Only false hides the captions. */
  readonly isCaptionEnabled?: boolean;
  readonly isCaptionEnabledByType?: { readonly social?: boolean };
  /** Caption colours (#rrggbb), keyed by the last two characters of the image's name. */
  readonly specificCaptionColor?: Readonly<Record<string, `#${string}`>>;
  readonly showOperationalTimes?: boolean;
  readonly scrollViewHideImage?: boolean;
  readonly customImageSrc?: string;
  readonly customImageStyle?: StyleMap;
  readonly differentClassIds?: ByNode<string>;
  readonly scrollViewStyle?: StyleMap;
  readonly scrollViewImageContainerStyle?: StyleMap;
  readonly scrollViewImageStyle?: StyleMap;
  readonly scrollViewTitleContainerStyle?: StyleMap;
  readonly scrollViewCaptionStyle?: StyleMap;
  readonly scrollViewSubtitleStyle?: StyleMap;

  readonly secondStyleIds?: readonly string[];
  readonly secondScrollViewStyle?: StyleMap;
  readonly secondScrollViewTitleContainerStyle?: StyleMap;
  readonly secondScrollViewCaptionStyle?: StyleMap;
  readonly secondScrollViewSubtitleStyle?: StyleMap;
  readonly secondStyleHideImage?: boolean;
  readonly secondStyleImgSrc?: string;
  readonly secondStyleImgStyle?: StyleMap;

  readonly disableFacilityCategoryGroupCaption?: boolean;
  readonly facilityCategoryGroupStyle?: StyleMap;
  readonly facilityCategoryGroupImageStyle?: StyleMap;
  readonly facilityCategoryTitleContainerStyle?: StyleMap;
  readonly facilityCategoryCaptionStyle?: StyleMap;
  readonly facilityCategorySubtitleStyle?: StyleMap;
  readonly categoryGroupCustomImgStyle?: StyleMap;

  readonly facilityGroupHideImage?: boolean;
  readonly facilityGroupStyle?: StyleMap;
  readonly facilityGroupImageStyle?: StyleMap;
  readonly facilityGroupTitleContainerStyle?: StyleMap;
  readonly titleOddStyle?: string;
  readonly titleEvenStyle?: string;
  readonly facilityGroupCaptionStyle?: StyleMap;
  readonly facilityGroupSubtitleStyle?: StyleMap;
  readonly facilityGroupCustomImgStyle?: StyleMap;

  readonly singleFacilityHideImage?: boolean;
  readonly singleFacilityContainer?: StyleMap;
  readonly singleFacilityImageStyle?: StyleMap;
  readonly singleFacilityCaptionStyle?: StyleMap;
  readonly singleFacilitypCustomImgStyle?: StyleMap;

  readonly poiContainerStyle?: StyleMap;
  readonly scrollPoiImageContainerStyle?: StyleMap;
  readonly scrollPoiImageStyle?: StyleMap;
  readonly poiTitleContainerStyle?: StyleMap;
  readonly poiTitleStyle?: StyleMap;
  readonly poiSubtitleStyle?: StyleMap;
  /** The distance of a place is on a band along the tile's lower edge. */
  readonly distanceOnBand?: boolean;

  /** Adds `customImageSrc` to the tiles of facilities and their groups too. */
  readonly customImage?: boolean;
  /** The events pages show the property's custom header. */
  readonly customHeader?: boolean;
}
