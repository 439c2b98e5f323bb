/*
 * Shows the Selvarin side menu labels in capitals.
 */
import type { SideBarRecord } from '../model';

export const sideBar: SideBarRecord = { labelStyle: { 'text-transform': 'uppercase' } };
