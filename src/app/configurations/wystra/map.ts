import type { MapRecord } from '../model';

export const map: MapRecord = { cssClassName: 'wystra', initializeZoom: 7 };
