import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  showCustomHeader: true,
  showImageHeader: true,
  differentClassIds: { 111: 'secondStyleContainer' },
};
