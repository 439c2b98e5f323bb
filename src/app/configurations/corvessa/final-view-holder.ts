/*
 * Styles the facility pages of corvessa with its own class, directions and the shared band and
 * capitals styles.
 */
import type { FinalViewHolderRecord } from '../model';
import { capitals, onBand } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'corvessa',
  finalViewFacilityDirections: true,
  titleContainerStyle: onBand,
  captionStyle: capitals,
};
