/*
 * Sets up the Quellis scroll views on top of the shared placesOnBand. That spread must stay first
 * for the values here to win, and it is shallow: a style object named here replaces the shared one
 * whole.
 */
import type { ScrollViewHolderRecord } from '../model';
import { cover } from '../shared/home';
import { placesOnBand } from '../shared/place-tiles';
import { bandAcross } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  ...placesOnBand,
  cssClassName: 'wystra',
  scrollViewFunction: 'setWystraScrollView',
  mainScrollViewSize: 12,
  facilityGroupSize: 12,
  facilityCategoryGroupSize: 12,
  isCaptionEnabledByType: { social: false },
  socialPageStyle: { '--background': cover('quellis', 'socialbg.jpg'), '--row-width': '80%', '--row-margin': '10% auto 0' },
  facilityCategoryGroupStyle: bandAcross,
  facilityGroupStyle: bandAcross,
  singleFacilityContainer: bandAcross,
};
