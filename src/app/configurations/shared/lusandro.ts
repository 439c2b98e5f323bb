import { picturesOf } from '../../../environments/pictures';
import type { FinalViewHolderRecord, GlobalRecord, ScrollViewHolderRecord } from '../model';
import { textRow } from './tiles';

/** The two hotels at Costa Lusandro; the residences beside them share their events. */
export const lusandroHotels = [
  { hotelId: '4', hotelName: 'Lusandro Bay' },
  { hotelId: '5', hotelName: 'Lusandro Village' },
];

export const lusandroEventAreas: GlobalRecord['eventFilterObject'] = [
  { label: 'All Areas', value: null },
  ...lusandroHotels.map(({ hotelId, hotelName }) => ({ label: hotelName, value: hotelId })),
];

/** Each area has a colour of its own wherever a place is named. */
export const lusandroAreaColours: GlobalRecord['colorObject'] = {
  'bay beach': '#155a8a',
  garden: '#3d6b2e',
  pier: '#6b4a7d',
  'village square': '#a8502f',
};
const arrow = picturesOf('costalusandro')('icon', 'arrow.svg');

/** Lists of text, each line with an arrow at its end. */
export const lusandroRows: ScrollViewHolderRecord = {
  cssClassName: 'costalusandro',
  showMainImage: true,
  customHeader: true,
  customImage: true,
  customImageSrc: arrow,
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 12,
  scrollViewStyle: textRow,
  facilityCategoryGroupStyle: textRow,
  facilityGroupStyle: textRow,
  singleFacilityContainer: textRow,
};

/** Pages of facilities and events, with the way there, and the list items that lead to them. */
export const lusandroDetails: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'costalusandro',
  eventDetailPageCssClass: 'costalusandro',
  customHeader: true,
  newBtnSystem: true,
  finalViewFacilityDirections: true,
  customImage: true,
  customImageSrc: arrow,
  hideTabBar: true,
  itemStyle: textRow,
};
