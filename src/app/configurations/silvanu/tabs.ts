/*
 * Turns the tab bar off, yet still lists the profile and notifications buttons.
 */
import type { TabsRecord } from '../model';
import { hiddenTabBar, tabButtonsOf } from '../shared/tabs';

const { profile, notifications } = tabButtonsOf('silvanu');

export const tabs: TabsRecord = { ...hiddenTabBar, cssClassName: 'tab-background-5 wrapper', buttons: [profile, notifications] };
