import type { MapRecord } from '../model';

export const map: MapRecord = { initializeZoom: 9, lat: 37.3621, lon: 21.6938 };
