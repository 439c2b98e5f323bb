import type { MapRecord } from '../model';

export const map: MapRecord = { initializeZoom: 11, lat: 37.0742, lon: 25.3585 };
