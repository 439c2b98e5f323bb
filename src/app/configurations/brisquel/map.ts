/*
 * Sets the starting zoom and the bounds of the Brisquel resort map.
 */
import type { MapRecord } from '../model';

/**
 * North-east corner first, then south-west. The cottages and restaurants in zelmar-brisquel.ts lie
 * between them.
 */
export const map: MapRecord = {
  initializeZoom: 9,
  resortMapCoordinates: [
    [47.5716, -3.0691],
    [47.5676, -3.0759],
  ],
};
