import type { SideBarRecord } from '../model';

export const sideBar: SideBarRecord = { redirectAfterLogout: '/log-in' };
