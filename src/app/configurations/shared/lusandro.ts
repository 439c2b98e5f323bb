import { picturesOf } from '../../../environments/pictures';
import type { EventsRecord, FinalViewHolderRecord, GlobalRecord, ScrollViewHolderRecord, SideBarRecord } from '../model';
import { textRow } from './tiles';

/** The two hotels at Costa Lusandro; the residences beside them share their events. */
export const lusandroHotels = [
  { hotelId: '4', hotelName: 'Lusandro Bay' },
  { hotelId: '5', hotelName: 'Lusandro Village' },
];

/** Shared by both apps: the login flow, and how places and events are shown. */
export const lusandroApp: GlobalRecord = {
  setloginAsStartingPage: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogin: '/tabs/home',
  redirectAfterLogout: '/log-in',
  fetchReservationIfNotActive: true,
  fetchEventsFromAllHotels: true,
  eventFilterObject: [
    { label: 'All Areas', value: null },
    ...lusandroHotels.map(({ hotelId, hotelName }) => ({ label: hotelName, value: hotelId })),
  ],
  colorObject: { 'bay beach': '#155a8a', garden: '#3d6b2e', pier: '#6b4a7d', 'village square': '#a8502f' },
  loaderWidth: '20%',
  customHeader: true,
};

export const lusandroMenu: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'capitals',
  profileInfoCssClass: 'capitals',
  redirectAfterLogout: '/log-in',
};

const arrowOf = (propertyKey: string) => picturesOf(propertyKey)('icon', 'arrow.svg');

/** Lists of text, each line with the property's arrow at its end. */
export const lusandroRows = (propertyKey: string): ScrollViewHolderRecord => ({
  cssClassName: 'costalusandro',
  showMainImage: true,
  customHeader: true,
  customImage: true,
  customImageSrc: arrowOf(propertyKey),
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 12,
  scrollViewStyle: textRow,
  facilityCategoryGroupStyle: textRow,
  facilityGroupStyle: textRow,
  singleFacilityContainer: textRow,
});

/** Facility and event pages, with directions, and the list items that open them. */
export const lusandroDetails = (propertyKey: string): FinalViewHolderRecord => ({
  finalViewFacilityCSS: 'costalusandro',
  eventDetailPageCssClass: 'costalusandro',
  customHeader: true,
  newBtnSystem: true,
  finalViewFacilityDirections: true,
  customImage: true,
  customImageSrc: arrowOf(propertyKey),
  hideTabBar: true,
  itemStyle: textRow,
});

/** Tiles name the event's place; an event's links stand at the right edge, the first row across the bottom of its picture. */
export const lusandroEvents: EventsRecord = {
  eventsCssClass: 'costalusandro',
  showPlaceContainer: true,
  buttonsDivStyle: {
    position: 'relative',
    'margin-block': 'calc(var(--app-touch) / -2)',
    'padding-block': '0',
    'justify-content': 'flex-end',
  },
};
