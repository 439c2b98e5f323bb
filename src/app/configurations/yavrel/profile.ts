/*
 * Describes the profile area: its menu, the pictures of its pages and the logo. A menu entry
 * either opens a path or names a function to run, and may carry a criteria as well.
 */
import { picturesOf } from '../../../environments/pictures';
import type { ProfileRecord } from '../model';
import { profileDetails } from '../shared/details';

/**
 * Left open for the folder, since both 'profile' and 'logos' are needed.
 */
const picture = picturesOf('yavrel');
/**
 * Shared by the details page and the reservation page, so changing it changes both.
 */
const view = picture('profile', 'sea-view.jpg');

/**
 * Unlink Active Booking is the one entry tied to a condition, hasCheckInDate.
 */
export const profile: ProfileRecord = {
  profileMenu: [
    { label: 'My Details', path: 'tabs/home/profile/my-details' },
    { label: 'My Stays', path: 'tabs/home/my-bookings' },
    { label: 'Yavrel Rewards', path: 'tabs/home/loyalty' },
    { label: 'Unlink Active Booking', function: 'onUnlickBooking', criteria: 'hasCheckInDate' },
    { label: 'Pre Check In', function: 'onCheckIn' },
    { label: 'App Settings', path: 'tabs/home/app-settings' },
    { label: 'Log out', function: 'onLogout' },
  ],
  detailsListConfig: profileDetails,
  profileMenuImage: picture('profile', 'sunset-terrace.jpg'),
  myDetailsImage: view,
  reservationDetailsImage: view,
  logoUrl: picture('logos', 'logo-white.svg'),
  logoStyle: { 'margin-top': '32px' },
};
