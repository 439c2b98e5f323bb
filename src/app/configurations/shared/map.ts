import type { MapRecord } from '../model';

export const satelliteTiles: MapRecord = {
  mapLink: 'https://mt1.google.com/vt/lyrs=s&x={x}&y={y}&z={z}',
  attribution: 'google',
};

/** A resort map that fills the screen and leads on foot to the chosen place. */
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
