/*
 * Sets the map's starting zoom and position, with the toolbar in the theme's tertiary colour.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = {
  initializeZoom: 9,
  lat: 45.2705,
  lon: 13.5934,
  supermapToolbarStyle: { background: 'var(--ion-color-tertiary)' },
};
