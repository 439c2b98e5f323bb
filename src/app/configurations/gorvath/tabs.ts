import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { calendar, notifications, loyalty, profile } = tabButtonsOf('gorvath');

export const tabs: TabsRecord = { tabBarColor: 'secondary', showLabels: true, buttons: [calendar, notifications, loyalty, profile] };
