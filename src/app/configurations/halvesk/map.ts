import type { MapRecord } from '../model';

export const map: MapRecord = { initializeZoom: 7, lat: 37.3621, lon: 21.6938 };
