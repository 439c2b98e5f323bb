import type { ScrollViewHolderRecord } from '../model';
import { lusandroRows } from '../shared/lusandro';

export const scrollViewHolder: ScrollViewHolderRecord = lusandroRows('lusandroresidences');
