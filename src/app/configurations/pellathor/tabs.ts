import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { myStay, eKey } = tabButtonsOf('pellathor');

export const tabs: TabsRecord = {
  cssClassName: 'tab-background-6 wrapper',
  showLabels: true,
  buttons: [
    { ...myStay, label: 'Tabs.MyStay' },
    { ...eKey, label: 'Tabs.eKey' },
  ],
};
