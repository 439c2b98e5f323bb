import type { SwiperOptions } from 'swiper/types';
import type { BarMenu, ByIndex, ByLanguage, ByProperty, StyleMap } from './values';

type HomeView = 'genericView' | 'scrollableView' | 'brannockView' | 'pellathView' | 'yavrelView';

export type FlowButtonAction = 'onOpenWhatsApp' | 'onConnectBooking' | 'onVisitYavrelWebsite' | 'onNavigateToThisWeek';

/** Conditions on the guest's login and stay dates that decide whether an entry shows. */
export type StayCondition = 'loggedInWithStayDates' | 'notLoggedInOrNoStayDates' | 'withinStayDates' | 'outsideStayDates';

/** An image button of the home screen. */
export interface FlowButton {
  readonly action?: FlowButtonAction;
  readonly criteria?: StayCondition;
}

/** Widths of the tiles in twelfths of a row or, for columns, the positions of the tiles in each. */
export type ButtonsSize = readonly number[] | readonly (readonly number[])[];

export interface HomepageRecord {
  readonly homeview?: HomeView;
  readonly buttonsSize?: ButtonsSize;
  readonly buttonSizeSpecificHotelId?: ByProperty<ButtonsSize>;

  readonly genericHomepageCSS?: string;
  readonly homeGenericContainerStyle?: StyleMap;
  readonly homeGenericTileStyle?: StyleMap;
  readonly homeGenericTileSpecificIndexStyle?: ByIndex<StyleMap>;
  /** A text below the tiles of the grid. */
  readonly homeGenericNotice?: string;
  readonly homePellathorContainerStyle?: StyleMap;
  readonly homePellathorTileStyle?: StyleMap;
  readonly homePellathorTileSpecificIndexStyle?: ByIndex<StyleMap>;

  /** The tiles' pictures are in a folder for each language. */
  readonly localizedTiles?: boolean;
  /** Only false hides the captions. */
  readonly homeRootEnableCaption?: boolean;
  readonly homeRootCssClass?: string;
  readonly homeRootSpecificIndexStyle?: ByIndex<string>;
  readonly homeRootSpecificHotelIdStyle?: ByProperty<StyleMap>;
  readonly homeRootSpedificIndexContainerStyle?: ByIndex<StyleMap>;
  readonly homeRootContainerStyle?: StyleMap;
  readonly homeRootTitleContainerSpecificHotelIdStyle?: ByProperty<StyleMap>;
  readonly homeRootSpecificIndexTitleStyle?: ByIndex<StyleMap>;
  readonly homeRootTitleContainerStyle?: StyleMap;
  readonly homeRootCaptionStyleSpecificHotelId?: ByProperty<StyleMap>;
  readonly homeRootCaptionStyle?: StyleMap;
  readonly homeRootImageContainerStyle?: StyleMap;
  readonly homeRootSubtitleStyle?: StyleMap;

  readonly scrollableContainerStyle?: StyleMap;
  readonly groupContainerStyle?: StyleMap;
  readonly groupNameStyle?: StyleMap;
  readonly navigationGroupImage?: string;
  /** A tap on a group's name or background opens the whole group. */
  readonly groupAction?: boolean;
  readonly buttonsObjectBackground?: boolean;
  readonly imagePresentationStyle?: { readonly title?: StyleMap; readonly subtitle?: StyleMap };
  /** Cards show their name on the picture too, beside an event's place. */
  readonly showTitleOnImage?: boolean;
  readonly imagesContainerStyle?: StyleMap;
  readonly gridItemStyle?: StyleMap;
  readonly specificIndexImageContainerStylesObject?: ByIndex<StyleMap>;
  readonly specificIndexGridItemStylesObject?: ByIndex<StyleMap>;
  readonly specificIndexImageStylesObject?: ByIndex<StyleMap>;
  readonly presentationWidthAlignment?: boolean;
  readonly showSwiperSlides?: boolean;
  readonly slidesPerView?: number;

  readonly cssClassName?: string;
  readonly wrapperStyle?: StyleMap;
  readonly wrapperStyleSpecificHotelId?: ByProperty<StyleMap>;
  readonly homeControllerContainerStyle?: StyleMap;
  readonly homeControllerContainerSpecificHotelIdStyle?: ByProperty<StyleMap>;

  readonly myStayMenuItems?: BarMenu<'ITINERARY' | 'TODAY' | 'WEEK'>;

  readonly cssHeader?: string;
  readonly headerStyle?: StyleMap;
  readonly headerToolbarStyle?: StyleMap;
  /** Icon of the menu button; without it the toolbar has none. */
  readonly headerBtn?: string;
  readonly customBtn?: string;
  readonly customBtnSpecificHotelId?: ByProperty<string>;
  readonly menuBtnStyle?: StyleMap;
  readonly menuSlot?: 'start' | 'end';
  readonly headerLeftBtn?: string;
  readonly showHeaderLoginButton?: boolean;
  readonly backButtonAlwaysEnabled?: boolean;
  readonly backpage?: string;
  readonly topHeaderLogo?: ByProperty<string>;
  readonly topLogoContainerStyle?: StyleMap;
  readonly topLogoLoggedInStyle?: StyleMap;
  readonly topLogoLoggedOutStyle?: StyleMap;
  readonly topLogoStyle?: StyleMap;
  readonly topLogoWidth?: string;
  readonly topLogoHeight?: string;
  readonly topLogoLoggedOutLeft?: string;
  readonly showHomepageTitle?: boolean;
  readonly pageTitle?: string;
  readonly pageTitleGroupHotel?: ByProperty<string>;
  readonly loggedInTitle?: string;

  readonly customHeaderContainer?: boolean;
  readonly leftBurgerMenuImg?: string;
  readonly logoImage?: string;
  readonly logoImagePerHotel?: ByProperty<string>;
  readonly burgerMenuImg?: string;
  readonly searchImageUrl?: string;
  readonly bookingImageUrl?: string;

  readonly showImageHeader?: boolean;
  readonly cssLogo?: string;
  readonly logoWrapperStyle?: StyleMap;
  readonly imageContainerStyle?: StyleMap;
  /** The main image, and its overlay. */
  readonly imgLogoSrc?: ByProperty<string>;
  readonly imgLogoSrcLayer?: ByProperty<string>;
  readonly localizedLogo?: ByProperty<ByLanguage<string>>;
  readonly logoStyle?: StyleMap;
  readonly layerStyle?: StyleMap;
  readonly layerContainerStyle?: StyleMap;
  readonly layerContainerStyleSpecificHotelId?: ByProperty<StyleMap>;
  readonly slideOpts?: SwiperOptions;
  readonly homepageImageTextPerHotel?: ByProperty<{ readonly title: string; readonly subtitle: string }>;

  /** Buttons and images appended to the page tree's, and overrides by position in the combined row. */
  readonly customFlowButton?: readonly FlowButton[];
  readonly customFlowButtonImages?: readonly string[];
  readonly flowButtons?: ByIndex<FlowButton>;
  readonly flowButtonStyle?: ByIndex<StyleMap>;
  readonly flowButtonsContainerStyle?: StyleMap;
  /** Where the buttons are, if not over the picture. */
  readonly flowButtonsPlace?: 'header' | 'nowhere';
  readonly showFlowButtonsOnlyOnLoggedIn?: boolean;
  /** A visitor who taps one that opens a node signs in first. */
  readonly flowButtonsNeedLogin?: boolean;
  /** URL of the booking website that one of the buttons opens; without it that button is hidden. */
  readonly bookingWebsiteUrl?: string;

  readonly topButton?: { readonly textButton: string; readonly text: string };
  readonly translateBtnStyle?: StyleMap;
  readonly welcomeMessagePattern?: string;
  readonly checkForLoyaltyStatus?: boolean;
  readonly deactivateFullScreenView?: boolean;
  readonly disableRefresher?: boolean;
}
