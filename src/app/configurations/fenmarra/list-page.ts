import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  showCustomHeader: true,
  showImageHeader: true,
  differentClassHeaderIds: { 27: 'secondStyleHeaderContainer', 84: 'secondStyleHeaderContainer' },
  differentClassIds: { 27: 'secondStyleItemContainer', 84: 'secondStyleItemContainer' },
};
