/*
 * Gives the list page the group's style class and a custom header.
 */
import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = { cssClassName: 'morvayne', showCustomHeader: true };
