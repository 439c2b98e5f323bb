/*
 * Picks four of the shared tab buttons and fixes their order.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, eKey, notifications, service } = tabButtonsOf('vazereduz');

export const tabs: TabsRecord = { buttons: [myStay, eKey, notifications, service] };
