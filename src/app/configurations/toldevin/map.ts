import type { MapRecord } from '../model';

export const map: MapRecord = { superMapId: 37 };
