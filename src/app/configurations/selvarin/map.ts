/*
 * Bounds the resort map by two opposite corners, latitude first.
 */
import type { MapRecord } from '../model';

/**
 * The midpoint, 53.0842 and 70.304, is the hotel position in the page tree, and the markers there
 * lie inside these corners.
 */
export const map: MapRecord = {
  resortMapCoordinates: [
    [53.0862, 70.3078],
    [53.0822, 70.3002],
  ],
};
