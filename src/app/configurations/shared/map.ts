import type { MapRecord } from '../model';

export const satelliteTiles: MapRecord = {
  mapLink: 'https://mt1.google.com/vt/lyrs=s&x={x}&y={y}&z={z}',
  attribution: 'google',
};

/** A full-screen resort map with walking directions to the selected place. */
export const walkingMap: MapRecord = {
  initializeZoom: 9,
  resortMapCoordinates: [
    [35.2596, 25.7358],
    [35.2556, 25.7302],
  ],
  resortMapCssClassName: 'costalusandro',
  navigationIconOnMap: true,
  hideTabBar: true,
};
