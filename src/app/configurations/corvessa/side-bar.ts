/*
 * Styles the side menu of corvessa in the secondary colour and gives it a single entry. The icon
 * follows the spread, so it replaces any icon the shared entry has.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'secondary-colors',
  profileInfoCssClass: 'capitals',
  backButtonColor: 'var(--ion-color-secondary)',
  profileInfoLabelStyle: { color: 'var(--ion-color-secondary)' },
  menuItems: [{ ...menuEntries.myBookings, icon: 'home-outline' }],
};
