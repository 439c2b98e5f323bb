/*
 * Colours the map toolbar from the theme's variables and gives twenty properties a resort plan.
 */
import type { MapRecord } from '../model';
import { plans, servedGrounds } from '../shared/map';

/**
 * Ids left out, such as 10 and 16, are not passed to `plans`.
 */
const WITH_PLAN = [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15, 17, 21, 22, 23, 25, 32];

export const map: MapRecord = {
  supermapToolbarStyle: {
    background: 'var(--ion-background-color)',
    color: 'var(--ion-text-color)',
    'border-top': '1px solid var(--ion-color-primary)',
  },
  resortMapData: plans(Object.fromEntries(WITH_PLAN.map((id) => [id, servedGrounds]))),
};
