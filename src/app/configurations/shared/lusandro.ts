import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord, ScrollViewHolderRecord } from '../model';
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

/** Lists of text, each line with an arrow at its end. */
export const lusandroRows: ScrollViewHolderRecord = {
  customImage: true,
  customImageSrc: picturesOf('costalusandro')('icon', 'arrow.svg'),
  scrollViewStyle: textRow,
  facilityCategoryGroupStyle: textRow,
  facilityGroupStyle: textRow,
  singleFacilityContainer: textRow,
};
