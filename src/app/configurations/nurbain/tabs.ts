/*
 * Puts profile and notifications among the main tabs and loyalty on the right.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, loyalty } = tabButtonsOf('nurbain');

export const tabs: TabsRecord = {
  cssClassName: 'raised large-pictures wrapper',
  buttons: [profile, notifications],
  rightSideButtons: [loyalty],
};
