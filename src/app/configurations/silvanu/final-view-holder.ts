/*
 * Picks the CSS classes for the facility, place and event detail pages.
 */
import type { FinalViewHolderRecord } from '../model';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'silvanu',
  finalViewPoiCssClass: 'primary-color',
  eventDetailPageCssClass: 'content primary-color',
};
