/*
 * Centres the map on a fixed point and sets its opening zoom.
 */
import type { MapRecord } from '../model';

/**
 * Both values are decimal degrees; the minus sign puts the point west of Greenwich.
 */
export const map: MapRecord = { cssClassName: 'wystra', initializeZoom: 10, lat: 50.4196, lon: -5.0952 };
