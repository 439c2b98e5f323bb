/*
 * Shows four shared tab buttons just as they come, in this order.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, eKey, notifications, service } = tabButtonsOf('travendemo');

export const tabs: TabsRecord = { cssClassName: 'tab-background-8 wrapper', buttons: [myStay, eKey, notifications, service] };
