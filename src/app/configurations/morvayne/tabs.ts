/*
 * Shows labelled tabs. The key tab is a copy limited to property 7, a limit that counts because
 * `specificHotelButtonsAction` is set.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, eKey, notifications, whatsApp } = tabButtonsOf('morvayne');

export const tabs: TabsRecord = {
  showLabels: true,
  labelStyle: { '--label': '0.75rem', 'font-weight': '400' },
  specificHotelButtonsAction: true,
  buttons: [profile, { ...eKey, hotelIds: [7] }, notifications, whatsApp],
};
