/*
 * Styles the scroll view, with capital captions whose text size follows the app's width.
 */
import type { ScrollViewHolderRecord } from '../model';
import { capitalCaption } from '../shared/tiles';

/**
 * The max() keeps captions from shrinking below 1rem. With 1rem at 16px, an --app-vw of 3px gives
 * 12px, so 16px is used; at 5px it gives 20px.
 */
export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'veltranostaff',
  facilityCategoryGroupSize: 12,
  facilityCategoryGroupStyle: { ...capitalCaption, '--texts-size': 'max(1rem, 4 * var(--app-vw))' },
};
