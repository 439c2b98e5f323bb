/*
 * Gives gorvath's list page its CSS class and the custom header.
 */
import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = { cssClassName: 'gorvath', showCustomHeader: true };
