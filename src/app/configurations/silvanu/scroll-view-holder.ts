/*
 * Styles the facility categories, in groups of six with captions in capitals. The caption size
 * follows --app-vw but never falls below 1rem.
 */
import type { ScrollViewHolderRecord } from '../model';
import { low } from '../shared/facility-tiles';
import { capitalCaption } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  facilityCategoryGroupSize: 6,
  facilityCategoryGroupStyle: { ...capitalCaption, '--texts-align': 'start', '--texts-size': 'max(1rem, 4 * var(--app-vw))' },
  facilityCategorySubtitleStyle: { 'font-style': 'italic' },
  singleFacilityContainer: low,
};
