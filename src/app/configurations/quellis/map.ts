/*
 * Sets the style classes, starting zoom and centre of the Quellis map.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = { resortMapCssClassName: 'quellis', cssClassName: 'wystra', initializeZoom: 9, lat: 36.3355, lon: 28.1985 };
