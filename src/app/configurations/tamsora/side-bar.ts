/*
 * Gives the side bar's main menu and profile block their class names.
 */
import type { SideBarRecord } from '../model';

export const sideBar: SideBarRecord = { mainMenuCssClass: 'secondary-colors', profileInfoCssClass: 'banded' };
