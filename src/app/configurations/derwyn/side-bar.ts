import type { SideBarRecord, SideMenuItem } from '../model';
import { menuEntries } from '../shared/side-bar';

/** The same entries for both properties, with pictures of their own. */
const menuItemsOf = (property: number): readonly SideMenuItem[] => [
  { ...menuEntries.myStay, image: `my-stay-${property}.svg` },
  { ...menuEntries.roomReservations, label: 'My Room Reservations', image: `room-reservations-${property}.svg` },
];

export const sideBar: SideBarRecord = { side: 'end', specificHotelMenuItems: { 1: menuItemsOf(1), 2: menuItemsOf(2) } };
