import type { NumberOrText } from './number-or-text';

export type Position = readonly [latitude: number, longitude: number];

type Coordinate = NumberOrText | null | undefined;

/** Reads a position from outside. There is none unless both coordinates are on the globe; 0 stands for "not entered". */
export const positionOf = (latitude: Coordinate, longitude: Coordinate): Position | undefined => {
  const [lat, lon] = [Number(latitude), Number(longitude)];
  return lat && lon && Math.abs(lat) <= 90 && Math.abs(lon) <= 180 ? [lat, lon] : undefined;
};
