/*
 * Adds two entries to the shared lusandro menu: room reservations, with its icon and link
 * replaced, and notifications as it stands.
 */
import type { SideBarRecord } from '../model';
import { lusandroMenu } from '../shared/lusandro';
import { menuEntries, nameAndEmail } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  ...lusandroMenu,
  menuItems: [{ ...menuEntries.roomReservations, icon: 'calendar', link: '/bookings' }, menuEntries.notifications],
  listMap: nameAndEmail,
};
