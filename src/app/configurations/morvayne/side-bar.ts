/*
 * Adds pictures to copies of two shared menu entries, which leaves the shared ones unchanged.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  redirectAfterLogout: '/landing',
  menuItems: [
    { ...menuEntries.myStay, image: 'my-stay.svg' },
    { ...menuEntries.roomReservations, image: 'room-reservations.svg' },
  ],
};
