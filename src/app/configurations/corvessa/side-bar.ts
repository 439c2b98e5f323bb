import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  menuItems: [{ ...menuEntries.myBookings, icon: 'home-outline' }],
};
