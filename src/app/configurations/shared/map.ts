import { settings } from '../../../environments/settings';
import type { MapRecord, OverlayBox } from '../model';

export const satelliteTiles: MapRecord = { mapLink: settings.satelliteMap.tiles, attribution: settings.satelliteMap.credit };

/** The grounds of the resort in the page tree that the back end serves. */
export const servedGrounds: OverlayBox = [
  [35.2596, 25.7358],
  [35.2556, 25.7302],
];

/** A plan of its own for each property id, over the box that its grounds cover. */
export const plans = (boxes: Readonly<Record<number, OverlayBox>>): MapRecord['resortMapData'] =>
  Object.fromEntries(Object.entries(boxes).map(([id, coordinates]) => [id, { imageName: `map_${id}.png`, coordinates }]));

/** The box of grounds that reach about 220 metres from a position each way. */
export const groundsAround = (latitude: number, longitude: number): OverlayBox => [
  [latitude + 0.002, longitude + 0.0028],
  [latitude - 0.002, longitude - 0.0028],
];

/** A full-screen resort map with walking directions to the selected place. */
export const walkingMap: MapRecord = {
  initializeZoom: 9,
  resortMapCoordinates: servedGrounds,
  resortMapCssClassName: 'costalusandro',
  navigationIconOnMap: true,
  hideTabBar: true,
};
