import type { TabsRecord } from '../model';
import { hiddenTabBar } from '../shared/tabs';

export const tabs: TabsRecord = { ...hiddenTabBar, cssClassName: 'tab-background-7 wrapper' };
