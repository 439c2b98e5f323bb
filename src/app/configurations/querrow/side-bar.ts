/*
 * Builds the Querrow side menu, which sits at the end side. Most entries open a link, while the
 * bottom one names a function to run, and logging out leads back to the landing page.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep-secondary',
  mainButtonsCssClass: 'large',
  profileInfoCssClass: 'aligned',
  side: 'end',
  menuItems: [
    { label: 'MyStay.MyBookings', icon: 'bed', link: '/bookings' },
    { ...menuEntries.roomReservations, icon: 'bookmarks' },
    { label: 'MyStay.MyMessages', icon: 'chatbox-ellipses-outline', link: '/chat' },
  ],
  menuItemsBottom: [{ label: 'Account.EditMyGdprPreferences', icon: 'alert-circle-outline', function: 'onEditMyGdpr' }],
  redirectAfterLogout: '/landing',
};
