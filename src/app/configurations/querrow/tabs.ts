/*
 * Gives Querrow two tab buttons, profile and notifications, from the shared set.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications } = tabButtonsOf('querrow');

export const tabs: TabsRecord = { cssClassName: 'tab-background-7 wrapper', buttons: [profile, notifications] };
