/*
 * Gives each hotel key a plan of the grounds around one point.
 */
import type { MapRecord } from '../model';
import { groundsAround, plans } from '../shared/map';

/**
 * Keys 2 and 4 share a point, as do 3 and 6, like their page trees.
 */
export const map: MapRecord = {
  resortMapCssClassName: 'veltrano',
  initializeZoom: 9,
  resortMapData: plans({
    1: groundsAround(37.8634, 15.2712),
    2: groundsAround(40.9468, 17.3012),
    3: groundsAround(40.7782, 9.6625),
    4: groundsAround(40.9468, 17.3012),
    5: groundsAround(44.2738, 9.4012),
    6: groundsAround(40.7782, 9.6625),
  }),
};
