/*
 * Describes a menu on the start side that holds one entry, the requests.
 */
import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

/**
 * The icon follows the spread, so 'bed' replaces any icon of the shared entry, which itself stays
 * unchanged.
 */
export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'secondary-colors',
  mainButtonsCssClass: 'lined',
  profileInfoCssClass: 'capitals',
  side: 'start',
  menuItems: [{ ...menuEntries.requests, icon: 'bed' }],
};
