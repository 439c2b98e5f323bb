/*
 * Styles the detail pages with the group's own classes and with shared tile styles, where an edit
 * reaches each configuration that imports them.
 */
import type { FinalViewHolderRecord } from '../model';
import { apart, capitals, onBand, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'nurbain',
  finalViewFacilityButtonLinkFill: 'solid',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content nurbain',
  finalViewHolderContainer: apart,
  itemStyle: tall,
  titleContainerStyle: onBand,
  captionStyle: capitals,
};
