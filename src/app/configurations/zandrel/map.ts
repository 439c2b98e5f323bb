import type { MapRecord } from '../model';
import { satelliteTiles } from '../shared/map';

export const map: MapRecord = {
  resortMapCssClassName: 'zandrel',
  ...satelliteTiles,
  initializeZoom: 16,
  pinsWithDirections: true,
  disableCategoriesButton: true,
  resortMapCoordinates: [
    [36.8826, 27.2874],
    [36.8786, 27.2817],
  ],
};
