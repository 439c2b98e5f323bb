/*
 * Builds the side bar from two shared menu entries and gives each an icon here.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  menuItems: [
    { ...menuEntries.myStay, icon: 'bed' },
    { ...menuEntries.fastCheckIn, icon: 'person' },
  ],
};
