import type { MapRecord } from '../model';

export const map: MapRecord = {
  resortMapCoordinates: [
    [35.2596, 25.7358],
    [35.2556, 25.7302],
  ],
};
