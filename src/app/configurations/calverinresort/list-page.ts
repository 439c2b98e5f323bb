/*
 * Shows the custom header on list pages and gives id 19 a container class of its own.
 */
import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  showCustomHeader: true,
  differentClassIds: { 19: 'secondStyleContainer' },
};
