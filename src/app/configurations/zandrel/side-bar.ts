import { picturesOf } from '../../../environments/pictures';
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  logoutImg: picturesOf('zandrel')('sidebar', 'change-hotel.svg'),
  menuItems: [
    { label: 'Pre Check In', image: 'check-in.svg', function: 'onCheckIn' },
    { label: 'My Activities Reservations', image: 'activities.svg', link: '/bookings/vidazeduro-reservations' },
    { ...menuEntries.roomReservations, image: 'room-reservations.svg' },
    { label: 'Change Hotel', image: 'change-hotel.svg', function: 'navigateToRootAndLogout' },
  ],
  specificHotelMenuItems: { 2: [{ label: 'e-Key', image: 'key.svg', link: '/sclak-keys' }] },
  redirectAfterLogout: '/landing',
};
