import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

const menuItems = [
  { ...menuEntries.myStay, image: 'my-stay.svg' },
  { ...menuEntries.roomReservations, label: 'My Room Reservations', image: 'room-reservations.svg' },
];

export const sideBar: SideBarRecord = { side: 'end', specificHotelMenuItems: { 1: menuItems, 2: menuItems } };
