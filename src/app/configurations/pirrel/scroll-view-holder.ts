/*
 * Sets the scroll view options of Pirrel, turning captions off for the social type and hiding
 * place subtitles.
 */
import type { ScrollViewHolderRecord } from '../model';

export const scrollViewHolder: ScrollViewHolderRecord = {
  scrollViewFunction: 'setWystraScrollView',
  mainScrollViewSize: 12,
  isCaptionEnabledByType: { social: false },
  // No distances
  poiSubtitleStyle: { display: 'none' },
};
