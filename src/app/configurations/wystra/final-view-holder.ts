/*
 * Styles the final view from the shared facility tile styles: medium items, titles on a band and
 * captions in capitals.
 */
import type { FinalViewHolderRecord } from '../model';
import { capitals, medium, onBand } from '../shared/facility-tiles';

/**
 * The three style objects are shared, so editing them in their module changes other users too.
 */
export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'wystra',
  finalViewPoiCssClass: 'primary-color',
  itemStyle: medium,
  titleContainerStyle: onBand,
  captionStyle: capitals,
};
