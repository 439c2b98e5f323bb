import type { ProfileRow, SideMenuItem } from '../model';

/** The entries that most side menus hold. Each property adds its icon or picture. */
export const menuEntries = {
  myStay: { label: 'Common.MY STAY', link: '/my-stay' },
  myBookings: { label: 'Common.MyBookings', link: '/my-stay' },
  roomReservations: { label: 'MyRoomReservations.sideBarTitle', link: '/my-room-reservations' },
  requests: { label: 'Common.MyBookings', link: '/bookings/zelmar-reservations' },
  fastCheckIn: { label: 'Common.FastCheckIn', link: '/fast-check-in' },
  notifications: {
    label: 'Tabs.Notifications',
    icon: 'notifications',
    link: '/tabs/home/notifications',
    notificationBadge: true,
  },
} satisfies Record<string, SideMenuItem>;

/** Rows of the profile block where a property doesn't show them all. */
export const nameAndEmail: readonly ProfileRow[] = [
  { label: 'Profile.Name', keyValue: 'name' },
  { label: 'Profile.Surname', keyValue: 'surname' },
  { label: 'Profile.Email', keyValue: 'email' },
];
