import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, booking } = tabButtonsOf('halvesk');

export const tabs: TabsRecord = { buttons: [profile, notifications, booking] };
