/*
 * Opens the menu from the end side, with entries that show only to guests who are logged in.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  side: 'end',
  redirectAfterLogout: '/landing',
  menuItemsNeedLogin: true,
  menuItems: [
    { ...menuEntries.myStay, icon: 'bed' },
    { ...menuEntries.roomReservations, icon: 'bed' },
  ],
};
