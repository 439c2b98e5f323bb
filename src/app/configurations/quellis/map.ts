import type { MapRecord } from '../model';

export const map: MapRecord = { resortMapCssClassName: 'quellis', cssClassName: 'wystra', initializeZoom: 7 };
