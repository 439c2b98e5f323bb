import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { notifications } = tabButtonsOf('lusandroresidences');

export const tabs: TabsRecord = {
  tabBarEnabled: true,
  tabBarColor: 'primary',
  showLabels: true,
  tabBarSryle: { height: '72px' },
  labelStyle: { 'font-size': '11px' },
  specificHotelButtonsAction: true,
  buttons: [{ ...notifications, notificationBadge: false }],
};
