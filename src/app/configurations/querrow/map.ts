/*
 * Sets the starting zoom and toolbar of the Querrow map, with plans for hotels 2 and 3.
 */
import type { MapRecord } from '../model';
import { groundsAround, plans } from '../shared/map';

export const map: MapRecord = {
  initializeZoom: 9,
  supermapToolbarStyle: { background: 'var(--ion-color-tertiary)' },
  resortMapData: plans({ 2: groundsAround(36.8809, 27.1575), 3: groundsAround(36.885, 27.3055) }),
};
