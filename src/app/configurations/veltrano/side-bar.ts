/*
 * Places the menu at the end side, returns to the landing page after logout, and gives two shared
 * menu entries veltrano's own pictures.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'tinted',
  mainButtonsCssClass: 'classic',
  profileInfoCssClass: 'aligned',
  side: 'end',
  redirectAfterLogout: '/landing',
  menuItems: [
    { ...menuEntries.myBookings, image: 'my-stay.svg' },
    { ...menuEntries.roomReservations, image: 'room-reservations.svg' },
  ],
};
