/*
 * Points superMapId at page 73, the page tree's second key for the resort map.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = {
  superMapId: 73,
  initializeZoom: 9,
  resortMapCoordinates: [
    [36.1712, 28.1168],
    [36.1672, 28.1111],
  ],
};
