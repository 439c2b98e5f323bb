import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, eKey, notifications, whatsApp } = tabButtonsOf('morvayne');

export const tabs: TabsRecord = {
  showLabels: true,
  specificHotelButtonsAction: true,
  buttons: [profile, { ...eKey, hotelIds: [7] }, notifications, whatsApp],
};
