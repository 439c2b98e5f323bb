/*
 * Picks the sidebar's CSS classes and sets the path after logout.
 */
import type { SideBarRecord } from '../model';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'lined',
  profileInfoCssClass: 'banded',
  redirectAfterLogout: '/log-in',
};
