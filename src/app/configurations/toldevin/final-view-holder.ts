import type { FinalViewHolderRecord } from '../model';
import { atFoot, dimmed, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'toldevin',
  showWorkingHours: true,
  workingHoursStyle: { 'font-size': '0.875rem' },
  itemStyle: tall,
  imageStyle: dimmed,
  titleContainerStyle: atFoot,
  captionStyle: large,
  subtitleStyle: { 'font-size': '0.875rem' },
};
