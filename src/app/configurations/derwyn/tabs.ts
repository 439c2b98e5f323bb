import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, loyalty } = tabButtonsOf('derwyn');
const hotelIds = [1, 2];

export const tabs: TabsRecord = {
  imgStyle: { height: '28px' },
  specificHotelButtonsAction: true,
  specificHotelRightButtonsAction: true,
  buttons: [
    { ...profile, hotelIds },
    { ...notifications, hotelIds },
  ],
  rightSideButtons: [{ ...loyalty, hotelIds }],
};
