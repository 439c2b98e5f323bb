/*
 * Gives the Brisquel list page a custom header and two lists a second item style, chosen by node
 * id.
 */
import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  cssClassName: 'brisquelhotel',
  showCustomHeader: true,
  differentClassIds: { 122: 'secondStyleItemContainer', 146: 'secondStyleItemContainer' },
};
