import type { SideBarRecord } from '../model';
import { menuEntries, nameAndEmail } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'capitals',
  profileInfoCssClass: 'capitals',
  redirectAfterLogout: '/log-in',
  menuItems: [
    { ...menuEntries.roomReservations, image: 'calendar.svg' },
    { label: 'Maintenance Issues', image: 'tools.svg', link: '/bookings/zelmar-reservations' },
  ],
  listMap: [...nameAndEmail, { label: 'Villa Id', keyValue: 'roomNumber' }],
};
