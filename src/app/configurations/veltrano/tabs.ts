/*
 * Shows two of the shared tab buttons, my stay before notifications.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, notifications } = tabButtonsOf('veltrano');

export const tabs: TabsRecord = { cssClassName: 'tinted large-pictures wrapper', buttons: [myStay, notifications] };
