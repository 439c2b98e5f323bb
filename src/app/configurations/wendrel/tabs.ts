/*
 * Chooses the tab buttons of this brand from the shared set.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

/**
 * Buttons that are not picked here stay out of the bar; the array below sets their order.
 */
const { profile, eKey, notifications } = tabButtonsOf('wendrel');

export const tabs: TabsRecord = { cssClassName: 'tab-background-7 wrapper', buttons: [profile, eKey, notifications] };
