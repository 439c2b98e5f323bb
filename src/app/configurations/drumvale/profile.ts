/*
 * Sets up drumvale's profile section: a menu, a separate end menu with the logout entry, the
 * shared details list and the page images.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ProfileRecord } from '../model';
import { profileDetails } from '../shared/details';

/**
 * Serves the menu, my-details and reservation-details images, so another file name here changes
 * all three.
 */
const photo = picturesOf('drumvale')('background', 'hills-mist.jpg');

/**
 * A menu entry carries either a path or, as a plain string, the name of a function.
 */
export const profile: ProfileRecord = {
  profileMenu: [
    { label: 'My Reservations', path: 'tabs/home/my-list-reservations' },
    { label: 'My Room Reservations', path: '/my-room-reservations' },
    { label: 'Chat', path: '/chat' },
    { label: 'Edit my GDPR Preferences ', function: 'onEditMyGDPR' },
    { label: 'App Settings', path: 'tabs/home/app-settings' },
  ],
  profileMenuEndItems: [{ label: 'Log out', function: 'onLogout' }],
  detailsListConfig: profileDetails,
  profileMenuImage: photo,
  myDetailsImage: photo,
  reservationDetailsImage: photo,
  showMainPageBackButton: true,
};
