import type { MapRecord } from '../model';
import { walkingMap } from '../shared/map';

export const map: MapRecord = walkingMap;
