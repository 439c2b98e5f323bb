import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { harrowdel } from './zelmar-harrowdel';

export const global: GlobalRecord = { ...brand('harrowdel'), defaultFeedback: [11], zelmalConfig: harrowdel };
