import type { HomepageRecord, ScrollViewHolderRecord } from '../model';

/** Tiles of unequal heights, in three columns. */
export const columnHome: HomepageRecord = { homeview: 'pellathView', buttonsSize: [[0, 1], [2], [3, 4]] };

/** The lists that those tiles open. */
export const columnLists: ScrollViewHolderRecord = {
  cssClassName: 'pellathor',
  facilityCategoryGroupSize: 6,
  spaGroupSize: 12,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
};
