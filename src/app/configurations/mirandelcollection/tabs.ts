import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, booking } = tabButtonsOf('mirandelCollection');

export const tabs: TabsRecord = { cssClassName: 'low', tabBarColor: 'secondary', buttons: [profile, notifications, booking] };
