/*
 * Gives Selvarin three shared tab buttons: profile, notifications and map.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, map } = tabButtonsOf('selvarin');

export const tabs: TabsRecord = { cssClassName: 'tab-background-1', buttons: [profile, notifications, map] };
