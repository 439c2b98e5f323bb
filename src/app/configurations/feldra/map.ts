/*
 * Sets the zoom and two opposite corners, each 0.002 by 0.0028 degrees from the hotel's position
 * in the page tree.
 */
import type { MapRecord } from '../model';

export const map: MapRecord = {
  resortMapCssClassName: 'feldra',
  initializeZoom: 11,
  resortMapCoordinates: [
    [43.4694, 11.3087],
    [43.4654, 11.3031],
  ],
};
