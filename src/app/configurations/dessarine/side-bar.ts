/*
 * Styles the side menu of dessarine, opens it from the start side and lists two shared entries.
 * Each gets its own picture, set after the spread so that it wins.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'tinted',
  mainButtonsCssClass: 'classic',
  profileInfoCssClass: 'aligned',
  side: 'start',
  menuItems: [
    { ...menuEntries.myStay, image: 'my-stay.svg' },
    { ...menuEntries.roomReservations, image: 'room-reservations.svg' },
  ],
};
