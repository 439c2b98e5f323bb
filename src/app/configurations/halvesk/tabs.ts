import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, booking } = tabButtonsOf('halvesk');

export const tabs: TabsRecord = { cssClassName: 'tab-background-4 wrapper', buttons: [profile, notifications, booking] };
