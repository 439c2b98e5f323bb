import type { ScrollViewHolderRecord } from '../model';
import { capitalCaption } from '../shared/tiles';

/** Lists have a picture at the start of each row and the caption beside it. */
export const scrollViewHolder: ScrollViewHolderRecord = {
  customHeader: true,
  mainScrollViewSize: 12,
  facilityCategorySize: 12,
  scrollViewStyle: {
    ...capitalCaption,
    '--tile-height': '112px',
    '--tile-color': 'var(--ion-text-color)',
    '--tile-shade': 'none',
    '--texts-align': 'start',
    '--texts-size': '1.125rem',
  },
  scrollViewImageContainerStyle: { width: '140px' },
  scrollViewTitleContainerStyle: { 'margin-inline-start': '140px' },
  facilityGroupStyle: capitalCaption,
};
