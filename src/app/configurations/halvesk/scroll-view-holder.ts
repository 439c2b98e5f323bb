import type { ScrollViewHolderRecord } from '../model';
import { atFoot } from '../shared/facility-tiles';
import { capitalCaption, captionColours } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  cssClassName: 'quarnel',
  facilityGroupSize: 12,
  facilityCategorySize: 12,
  facilityCategoryGroupSize: 6,
  specificCaptionColor: captionColours,
  isCaptionEnabledByType: { social: false },
  socialPageStyle: { '--background': '#fff', '--row-width': '60%' },
  facilityCategoryGroupStyle: { ...capitalCaption, '--texts-size': 'max(1rem, 4 * var(--app-vw))' },
  facilityGroupStyle: capitalCaption,
  poiContainerStyle: { ...atFoot, '--tile-height': '200px', '--texts-inset': '12px 16px' },
};
