import type { FinalViewHolderRecord } from '../model';
import { lusandroDetails } from '../shared/lusandro';

export const finalViewHolder: FinalViewHolderRecord = lusandroDetails('lusandroresidences');
