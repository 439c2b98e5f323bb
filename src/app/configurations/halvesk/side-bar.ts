import type { SideBarRecord } from '../model';

export const sideBar: SideBarRecord = { mainMenuCssClass: 'tinted secondary-colors' };
