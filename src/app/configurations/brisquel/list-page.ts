import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  showCustomHeader: true,
  differentClassIds: { 122: 'secondStyleItemContainer', 146: 'secondStyleItemContainer' },
};
