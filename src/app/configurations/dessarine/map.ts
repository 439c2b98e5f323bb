/*
 * Frames the resort map by two opposite corners; their midpoint, 42.5652 and 8.7603, is the
 * position given in the page tree.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = {
  initializeZoom: 9,
  resortMapCoordinates: [
    [42.5672, 8.7634],
    [42.5632, 8.7572],
  ],
};
