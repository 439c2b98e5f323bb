/*
 * Turns on the new button system and borrows two shared facility tile styles.
 */
import type { FinalViewHolderRecord } from '../model';
import { apart, tall } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = { newBtnSystem: true, finalViewHolderContainer: apart, itemStyle: tall };
