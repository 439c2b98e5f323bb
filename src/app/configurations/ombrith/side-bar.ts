import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  side: 'end',
  menuItems: [
    { ...menuEntries.myStay, icon: 'bed' },
    { ...menuEntries.roomReservations, icon: 'bed' },
  ],
};
