import type { SideBarRecord } from '../model';
import { menuEntries } from '../shared/side-bar';

export const sideBar: SideBarRecord = {
  mainMenuCssClass: 'deep',
  mainButtonsCssClass: 'classic',
  profileInfoCssClass: 'aligned',
  side: 'end',
  menuItems: [{ ...menuEntries.myStay, icon: 'person' }],
};
