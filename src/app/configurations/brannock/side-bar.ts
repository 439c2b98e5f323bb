/*
 * Defines the Brannock side menu, which opens at the end side and leads to the landing page after
 * logout.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

/**
 * The icon follows the spread of roomReservations, so it replaces any icon that the shared entry
 * has.
 */
export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'tinted',
  side: 'end',
  redirectAfterLogout: '/landing',
  menuItems: [
    { label: 'MyBookings.sideBarTitle', icon: 'calendar-outline', link: '/bookings' },
    { ...menuEntries.roomReservations, icon: 'bed-outline' },
    { label: 'chatPage.sideBarTitle', icon: 'chatbox-ellipses-outline', link: '/chat' },
  ],
  menuItemsBottom: [{ label: 'EDIT MY GDPR PREFERENCES', icon: 'alert-circle-outline', function: 'onEditMyGdpr' }],
};
