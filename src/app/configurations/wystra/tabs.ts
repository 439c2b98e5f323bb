import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, eKey, notifications, booking } = tabButtonsOf('wystra');

export const tabs: TabsRecord = { showLabels: true, buttons: [profile, eKey, notifications, { ...booking, src: '' }] };
