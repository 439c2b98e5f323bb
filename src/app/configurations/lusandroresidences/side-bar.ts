import type { SideBarRecord } from '../model';
import { lusandroMenu } from '../shared/lusandro';
import { menuEntries, nameAndEmail } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  ...lusandroMenu,
  menuItems: [
    { ...menuEntries.roomReservations, image: 'calendar.svg' },
    { label: 'Maintenance Issues', image: 'tools.svg', link: '/bookings/zelmar-reservations' },
  ],
  listMap: [...nameAndEmail, { label: 'Villa Id', keyValue: 'roomNumber' }],
};
