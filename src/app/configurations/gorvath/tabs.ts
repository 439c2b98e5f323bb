/*
 * Shows four shared tab buttons in the order of the array, with labels.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { calendar, notifications, loyalty, profile } = tabButtonsOf('gorvath');

/**
 * The pre-line value lets a line break inside a label show as one.
 */
export const tabs: TabsRecord = {
  cssClassName: 'wrapper',
  tabBarColor: 'secondary',
  showLabels: true,
  labelStyle: { 'white-space': 'pre-line' },
  imgStyle: { width: '28px' },
  buttons: [calendar, notifications, loyalty, profile],
};
