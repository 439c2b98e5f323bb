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

/** Lists of text, each line with an arrow at its end. */
export const lusandroRows: ScrollViewHolderRecord = {
  customImage: true,
  customImageSrc: picturesOf('costalusandro')('icon', 'arrow.svg'),
  scrollViewStyle: textRow,
  facilityCategoryGroupStyle: textRow,
  facilityGroupStyle: textRow,
  singleFacilityContainer: textRow,
};
