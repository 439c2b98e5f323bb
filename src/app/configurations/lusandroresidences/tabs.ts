import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { notifications } = tabButtonsOf('lusandroresidences');

export const tabs: TabsRecord = {
  tabBarEnabled: true,
  tabBarColor: 'primary',
  showLabels: true,
  tabBarSryle: { 'min-height': '72px' },
  labelStyle: { '--label': '0.6875rem' },
  specificHotelButtonsAction: true,
  buttons: [{ ...notifications, notificationBadge: false }],
};
