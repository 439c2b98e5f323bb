/*
 * Shows two labelled tab buttons: profile keeps its shared label and picture but gets a path
 * written here, while notifications is used unchanged.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications } = tabButtonsOf('drumvale');

export const tabs: TabsRecord = {
  showLabels: true,
  buttons: [{ label: profile.label, src: profile.src, path: 'tabs/home/profile' }, notifications],
};
