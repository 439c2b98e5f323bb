/*
 * Builds a labelled tab bar from four of the shared buttons.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

/**
 * The booking button is copied below with its src replaced; the other three are used as they come.
 */
const { profile, eKey, notifications, booking } = tabButtonsOf('wystra');

export const tabs: TabsRecord = {
  cssClassName: 'arrow wrapper',
  showLabels: true,
  buttons: [profile, eKey, notifications, { ...booking, src: '' }],
};
