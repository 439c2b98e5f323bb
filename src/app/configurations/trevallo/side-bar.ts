/*
 * Lists the shared name and email rows, then the mobile number.
 */
import type { SideBarRecord } from '../model';
import { nameAndEmail } from '../shared/side-bar';

export const sideBar: SideBarRecord = { listMap: [...nameAndEmail, { label: 'Profile.Mobile', keyValue: 'mobile' }] };
