import type { MapRecord } from '../model';

export const map: MapRecord = { resortMapCssClassName: 'veltrano', initializeZoom: 9 };
