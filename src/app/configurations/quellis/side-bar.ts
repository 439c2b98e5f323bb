/*
 * Offers two shared menu entries in Quellis, copied so that their icons can be replaced.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'secondary-colors',
  menuItems: [
    { ...menuEntries.myStay, icon: 'bed' },
    { ...menuEntries.roomReservations, icon: 'bookmarks' },
  ],
};
