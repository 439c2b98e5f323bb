/*
 * Uses the shared servedGrounds value as the coordinates of the resort map.
 */
import type { MapRecord } from '../model';
import { servedGrounds } from '../shared/map';

export const map: MapRecord = { resortMapCoordinates: servedGrounds };
