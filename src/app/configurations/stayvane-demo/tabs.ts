/*
 * Lists the seven tab buttons in order, from the shared set for this brand.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { home, eKey, smartLock, notifications, loyalty, map, profile } = tabButtonsOf('stayvane-demo');

/**
 * Map and profile take just the picture from their shared buttons; their labels and paths are set
 * here.
 */
export const tabs: TabsRecord = {
  cssClassName: 'tab-background-8 wrapper',
  buttons: [
    home,
    eKey,
    smartLock,
    notifications,
    loyalty,
    { label: 'tabs.map', src: map.src, path: 'tabs/home/map', code: 'map' },
    { label: 'tabs.profile', src: profile.src, path: 'tabs/home/profile' },
  ],
};
