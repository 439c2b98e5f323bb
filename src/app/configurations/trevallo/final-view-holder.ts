import type { FinalViewHolderRecord } from '../model';
import { atFoot, dimmed, large, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = {
  itemStyle: tall,
  imageContainerStyle: dimmed,
  titleContainerStyle: atFoot,
  captionStyle: large,
};
