/*
 * Gives ids 27 and 84 a second header class and a second item class. Both maps hold the same two
 * ids.
 */
import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  cssClassName: 'fenmarra',
  showCustomHeader: true,
  showImageHeader: true,
  differentClassHeaderIds: { 27: 'secondStyleHeaderContainer', 84: 'secondStyleHeaderContainer' },
  differentClassIds: { 27: 'secondStyleItemContainer', 84: 'secondStyleItemContainer' },
};
