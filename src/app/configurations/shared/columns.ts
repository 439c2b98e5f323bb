import type { HomepageRecord, ScrollViewHolderRecord } from '../model';
import { placesOnBand } from './place-tiles';
import { capitalCaption } from './tiles';

/** Tiles of unequal heights, in three columns. */
export const columnHome: HomepageRecord = { homeview: 'pellathView', buttonsSize: [[0, 1], [2], [3, 4]] };

/** The lists that those tiles open. */
export const columnLists: ScrollViewHolderRecord = {
  ...placesOnBand,
  cssClassName: 'pellathor',
  hasMasonry: true,
  facilityCategoryGroupSize: 6,
  spaGroupSize: 12,
  facilityCategorySize: 12,
  facilityGroupSize: 12,
  facilityCategoryGroupStyle: capitalCaption,
};
