/*
 * Sets up the side bar for two hotels, with shared styling and a few values keyed by hotel id.
 */
import { picturesOf } from '../../../environments/pictures';
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

/**
 * The brand is fixed here; each call adds the picture group and file.
 */
const picture = picturesOf('toldevin');

/**
 * Hotel 1 gets two extra menu items; hotel 3 has no entry there and hides its profile block.
 */
export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'capitals',
  profileInfoCssClass: 'capitals',
  customCloseBtnSpecificHotelId: { 1: picture('sidebar', 'close-white.svg'), 3: picture('sidebar', 'back-white.svg') },
  closeBtnStyle: { width: '24px', 'margin-left': '8px' },
  labelStyle: { color: 'white' },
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
