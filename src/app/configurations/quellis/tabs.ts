/*
 * Picks three shared tab buttons for Quellis; booking is copied to replace its src.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications, booking } = tabButtonsOf('quellis');

export const tabs: TabsRecord = {
  cssClassName: 'arrow wrapper',
  showLabels: true,
  buttons: [profile, notifications, { ...booking, src: '' }],
};
