/*
 * Starts the map at the same position that the page tree gives.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = {
  initializeZoom: 9,
  lat: 42.3279,
  lon: 9.5363,
  supermapToolbarStyle: { background: 'var(--ion-color-secondary)' },
};
