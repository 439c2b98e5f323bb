import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainButtonsCssClass: 'lined',
  side: 'end',
  menuItems: [menuEntries.notifications, { ...menuEntries.requests, icon: 'calendar' }],
  hideAccountDelete: true,
};
