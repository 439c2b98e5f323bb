/*
 * Sets the tab bar of corvessa: stay, notifications and booking, in that order.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, notifications, booking } = tabButtonsOf('corvessa');

export const tabs: TabsRecord = { cssClassName: 'tinted wrapper', buttons: [myStay, notifications, booking] };
