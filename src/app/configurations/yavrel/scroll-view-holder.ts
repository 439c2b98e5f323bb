import type { ScrollViewHolderRecord } from '../model';
import { capitalCaption } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  // The caption alone, on a darker picture
  scrollViewStyle: { ...capitalCaption, '--texts-align': 'start', '--subtitle': 'none', '--tile-brightness': '0.85' },
};
