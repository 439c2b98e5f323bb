import { picturesOf } from '../../../environments/pictures';
import type { SideBarRecord } from '../model';
import { menuEntries, nameAndEmail } from '../shared/side-bar';

const picture = (file: string) => picturesOf('lusandroresidences')('sidebar', file);

export const sideBar: SideBarRecord = {
  redirectAfterLogout: '/log-in',
  menuItems: [
    { ...menuEntries.roomReservations, image: picture('calendar.svg') },
    { label: 'Maintenance Issues', image: picture('tools.svg'), link: '/bookings/zelmar-reservations' },
  ],
  listMap: [...nameAndEmail, { label: 'Villa Id', keyValue: 'roomNumber' }],
};
