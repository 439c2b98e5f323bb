import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, booking } = tabButtonsOf('mirandelCollection');

export const tabs: TabsRecord = { tabBarColor: 'secondary', buttons: [profile, notifications, booking] };
