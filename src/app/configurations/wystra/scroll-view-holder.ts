/*
 * Starts from the shared place tiles on a band and adds this brand's own scroll view, sizes and
 * social page.
 */
import type { ScrollViewHolderRecord } from '../model';
import { cover } from '../shared/home';
import { placesOnBand } from '../shared/place-tiles';
import { bandAcross } from '../shared/tiles';

/**
 * placesOnBand is spread first, so the keys below win over equal ones from it. Captions are
 * switched off for the social type alone; this record sets no other type.
 */
export const scrollViewHolder: ScrollViewHolderRecord = {
  ...placesOnBand,
  cssClassName: 'wystra',
  scrollViewFunction: 'setWystraScrollView',
  mainScrollViewSize: 12,
  facilityCategoryGroupSize: 12,
  isCaptionEnabledByType: { social: false },
  socialPageStyle: { '--background': cover('wystra', 'socialbg.jpg'), '--row-width': '70%', '--row-margin': '10% auto' },
  singleFacilityContainer: bandAcross,
};
