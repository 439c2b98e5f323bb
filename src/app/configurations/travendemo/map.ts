/*
 * Sets the map's starting zoom and two opposite corners.
 */
import type { MapRecord } from '../model';

/**
 * The corners' midpoint is 35.0162, 34.0496, the hotel's position.
 */
export const map: MapRecord = {
  initializeZoom: 9,
  resortMapCoordinates: [
    [35.0182, 34.0524],
    [35.0142, 34.0468],
  ],
};
