import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { home, eKey, notifications, loyalty, map, profile } = tabButtonsOf('stayvane-demo');

export const tabs: TabsRecord = {
  cssClassName: 'tab-background-8 wrapper',
  buttons: [
    home,
    eKey,
    { ...eKey, label: 'sclak-Key', path: 'sclak-keys' },
    notifications,
    loyalty,
    { ...map, label: 'tabs.map', path: 'tabs/home/map', code: 'map' },
    { ...profile, label: 'tabs.profile', path: 'tabs/home/profile' },
  ],
};
