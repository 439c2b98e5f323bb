import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, notifications } = tabButtonsOf('harrowdel');

export const tabs: TabsRecord = { cssClassName: 'tab-background-7 wrapper', buttons: [myStay, notifications] };
