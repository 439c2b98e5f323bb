/*
 * Starts the map of the Brannock hotels at zoom level 13.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = { initializeZoom: 13 };
