/*
 * Shows working hours in small type on drumvale's detail pages and sets the container apart.
 */
import type { FinalViewHolderRecord } from '../model';
import { apart, small } from '../shared/facility-tiles';

export const finalViewHolder: FinalViewHolderRecord = { showWorkingHours: true, workingHoursStyle: small, finalViewHolderContainer: apart };
