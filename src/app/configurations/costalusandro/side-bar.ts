import type { SideBarRecord } from '../model';
import { menuEntries, nameAndEmail } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'capitals',
  profileInfoCssClass: 'capitals',
  redirectAfterLogout: '/log-in',
  menuItems: [{ ...menuEntries.roomReservations, icon: 'calendar', link: '/bookings' }, menuEntries.notifications],
  listMap: nameAndEmail,
};
