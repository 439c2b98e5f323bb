/*
 * Fills the side menu with two shared entries, each given its own icon.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

/**
 * Spreading copies the shared entry, so the new icon does not reach other brands.
 */
export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'tinted',
  menuItems: [
    { ...menuEntries.myStay, icon: 'bed' },
    { ...menuEntries.roomReservations, icon: 'bookmarks' },
  ],
};
