import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  side: 'end',
  redirectAfterLogout: '/landing',
  specificHotelMenuItems: {
    1: [
      { ...menuEntries.myStay, image: 'my-stay.svg' },
      { ...menuEntries.roomReservations, image: 'room-reservations.svg' },
    ],
  },
  hideProfileInfoSpecificHotelId: { 3: true },
};
