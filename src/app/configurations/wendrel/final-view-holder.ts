/*
 * Sets the class names of the final view, a solid link button and the book button at the top.
 */
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'wendrel',
  finalViewFacilityBookBtnTop: true,
  finalViewFacilityButtonLinkFill: 'solid',
  finalViewPoiCssClass: 'primary-color',
};
