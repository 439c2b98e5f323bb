import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  menuItems: [
    { ...menuEntries.roomReservations, icon: 'bed' },
    { ...menuEntries.myStay, icon: 'journal', link: '/bookings' },
    menuEntries.notifications,
  ],
};
