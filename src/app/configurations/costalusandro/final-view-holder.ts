/*
 * Sets the facility and event pages of costalusandro: custom header and image, directions, the
 * newer button system, no tab bar, and items styled as the shared text rows.
 */
import type { FinalViewHolderRecord } from '../model';
import { lusandroRows } from '../shared/lusandro';
import { textRow } from '../shared/tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'costalusandro',
  customHeader: true,
  newBtnSystem: true,
  finalViewFacilityDirections: true,
  customImage: true,
  customImageSrc: lusandroRows.customImageSrc,
  hideTabBar: true,
  eventDetailPageCssClass: 'costalusandro',
  itemStyle: textRow,
};
