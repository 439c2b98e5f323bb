/*
 * Makes gorvath's final view match its lists by reading styles from the scroll view record. The
 * objects are shared, not copied, so a change there shows in both.
 */
import type { FinalViewHolderRecord } from '../model';
import { scrollViewHolder } from './scroll-view-holder';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'gorvath',
  customHeader: true,
  newBtnSystem: true,
  showPrice: true,
  itemStyle: scrollViewHolder.scrollViewStyle,
  imageContainerStyle: scrollViewHolder.scrollViewImageContainerStyle,
  titleContainerStyle: scrollViewHolder.scrollViewTitleContainerStyle,
  captionStyle: scrollViewHolder.scrollViewCaptionStyle,
};
