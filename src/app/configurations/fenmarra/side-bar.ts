/*
 * Lists three sidebar entries written here and the shared notifications entry. The back button
 * colour is a CSS variable that fenmarra's global styling defines, so both must use the same name.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  backButtonColor: 'var(--lightGrey)',
  menuItems: [
    { label: 'My Bookings', icon: 'calendar', link: '/my-room-reservations' },
    { label: 'My Reservations', icon: 'calendar-number', link: '/tabs/home/my-list-reservations' },
    { label: 'My Requests', icon: 'create', link: '/bookings/zelmar-reservations' },
    menuEntries.notifications,
  ],
  hideDetailIcon: true,
};
