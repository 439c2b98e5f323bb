/*
 * Styles the lists of places and facilities, starting from shared styles in capitals.
 */
import type { ScrollViewHolderRecord } from '../model';
import { placesInCapitals } from '../shared/place-tiles';
import { capitalCaption } from '../shared/tiles';

/**
 * Each group style copies capitalCaption and adds one property, so the shared object stays
 * unchanged for other users.
 */
export const scrollViewHolder: ScrollViewHolderRecord = {
  ...placesInCapitals,
  cssClassName: 'tamsora',
  facilityCategoryGroupSize: 12,
  facilityCategoryGroupStyle: { ...capitalCaption, '--texts-inset': '16px 10%' },
  facilityGroupStyle: { ...capitalCaption, '--texts-align': 'end' },
};
