/*
 * Picks three ready-made tab buttons for calverinresort; the array, not the destructuring, fixes
 * their order.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, whatsApp } = tabButtonsOf('calverinresort');

export const tabs: TabsRecord = {
  tabBarColor: 'primary',
  imgStyle: { height: '28px' },
  buttons: [profile, notifications, whatsApp],
};
