import type { Position } from '../../../models/position';

const EARTH_RADIUS = 6371;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Great-circle distance in kilometres, to one decimal. */
export const kilometres = (from: Position, to: Position): number => {
  const [lat1, lon1, lat2, lon2] = [...from, ...to].map(radians) as [number, number, number, number];
  const half = Math.sin((lat2 - lat1) / 2) ** 2 + Math.cos(lat1) * Math.cos(lat2) * Math.sin((lon2 - lon1) / 2) ** 2;
  return Math.round(20 * EARTH_RADIUS * Math.asin(Math.sqrt(half))) / 10;
};
