/*
 * Styles the final view pages mostly from shared pieces, and turns on working hours in small text.
 */
import type { FinalViewHolderRecord } from '../model';
import { atFoot, dimmed, large, small, tall } from '../shared/facility-tiles';

/**
 * The title copies atFoot before adding its shade, so the shared style stays as it is.
 */
export const finalViewHolder: FinalViewHolderRecord = {
  finalViewFacilityCSS: 'toldevin',
  showWorkingHours: true,
  workingHoursStyle: small,
  itemStyle: tall,
  imageStyle: dimmed,
  titleContainerStyle: { ...atFoot, '--tile-shade': 'var(--app-light-shade)' },
  captionStyle: large,
  subtitleStyle: small,
};
