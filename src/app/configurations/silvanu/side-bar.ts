/*
 * Puts a menu with two entries at the end side.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

/**
 * Setting icon to undefined clears the one that notifications brings, leaving just the picture.
 */
export const sideBar: SideBarRecord = {
  mainButtonsCssClass: 'lined',
  side: 'end',
  menuItems: [
    { ...menuEntries.notifications, icon: undefined, image: 'notifications.svg' },
    { ...menuEntries.requests, image: 'calendar.svg' },
  ],
  hideAccountDelete: true,
};
