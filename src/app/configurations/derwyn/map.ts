/*
 * Gives property 1 the shared grounds as its map plan; property 2 has no entry.
 */
import type { MapRecord } from '../model';
import { plans, servedGrounds } from '../shared/map';

export const map: MapRecord = { resortMapData: plans({ 1: servedGrounds }) };
