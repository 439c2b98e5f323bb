/*
 * Puts notifications among the main buttons and, on the right, a loyalty copy whose action is
 * replaced by 'profileAction'.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { notifications, loyalty } = tabButtonsOf('trevallo');

export const tabs: TabsRecord = {
  tabBarColor: 'primary',
  buttons: [notifications],
  rightSideButtons: [{ ...loyalty, action: 'profileAction' }],
};
