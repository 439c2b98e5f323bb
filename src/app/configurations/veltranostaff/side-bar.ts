import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = { side: 'start', menuItems: [{ ...menuEntries.requests, icon: 'bed' }] };
