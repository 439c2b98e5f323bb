import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, booking, notifications, chat } = tabButtonsOf('brisquelhotel');

export const tabs: TabsRecord = { buttons: [profile, booking, notifications, chat] };
