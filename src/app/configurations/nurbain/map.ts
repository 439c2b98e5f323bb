/*
 * Shows four slides at a time on the map.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = { slidesPerView: 4 };
