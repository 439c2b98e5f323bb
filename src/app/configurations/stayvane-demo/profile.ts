/*
 * Sets up the profile area: its menu, the shared list of details and one picture that serves three
 * pages.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ProfileRecord } from '../model';
import { profileDetails } from '../shared/details';

/**
 * Built once and used for the menu, details and reservation pages, so a new file name here changes
 * the three together.
 */
const picture = picturesOf('stayvane-demo')('profile', 'garden-pool.jpg');

/**
 * Each menu entry has either a path to open or the name of a function, never both. The names are
 * plain strings and must match their handlers exactly.
 */
export const profile: ProfileRecord = {
  profileMenu: [
    { label: 'Mervana SPA', path: 'tabs/home/mervana-spa' },
    { label: 'My Reservations', path: 'tabs/home/my-list-reservations' },
    { label: 'Weather', path: 'tabs/home/weather' },
    { label: 'Chat', path: 'chat' },
    { label: 'Feedback', path: 'feedback' },
    { label: 'Tip of the day', function: 'onTipPerDay' },
    { label: 'Offer of the day', function: 'onOfferPerDay' },
    { label: 'Log out', function: 'onLogout' },
    { label: 'App Settings', path: 'tabs/home/app-settings' },
  ],
  detailsListConfig: profileDetails,
  profileMenuImage: picture,
  myDetailsImage: picture,
  reservationDetailsImage: picture,
};
