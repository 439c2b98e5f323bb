/*
 * Sets the tab bar of dessarine to profile, notifications and WhatsApp, in that order.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, whatsApp } = tabButtonsOf('dessarine');

export const tabs: TabsRecord = { cssClassName: 'tinted wrapper', buttons: [profile, notifications, whatsApp] };
