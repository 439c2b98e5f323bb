/*
 * Lays the same picture area over the resort map and the map of places.
 */
import type { MapRecord, OverlayBox } from '../model';

/**
 * Two opposite corners as latitude and longitude, north-east first. Their middle, 40.0964 and
 * 23.78115, agrees with the hotel position in the page tree.
 */
const resort: OverlayBox = [
  [40.1024, 23.7901],
  [40.0904, 23.7722],
];

/**
 * 319 is the id of the map page in the page tree.
 */
export const map: MapRecord = {
  resortMapCssClassName: 'yavrel',
  superMapId: 319,
  initializeZoom: 13,
  resortMapCoordinates: resort,
  poiMapZoom: 16,
  poiMapOverlayCoordinates: resort,
  hidePoiMapBack: true,
};
