import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';

export const global: GlobalRecord = { ...brand('harrowdel'), defaultFeedback: [11] };
