import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = { showCustomHeader: true };
