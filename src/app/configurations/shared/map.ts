import type { MapRecord } from '../model';

export const satelliteTiles: MapRecord = {
  mapLink: 'https://mt1.google.com/vt/lyrs=s&x={x}&y={y}&z={z}',
  attribution: 'google',
};
