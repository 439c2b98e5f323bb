/*
 * Names the super map and colours the map's type tiles.
 */
import type { MapRecord } from '../model';

/**
 * Id 37 is the Lodge's 'Find your way' page, so renumber them together.
 */
export const map: MapRecord = {
  superMapId: 37,
  poiMapTypeTile: { border: '1px solid var(--ion-color-primary)', color: 'var(--ion-color-primary)' },
  poiMapSelectedTypeTile: { border: '1px solid var(--ion-color-primary-contrast)', color: 'var(--ion-color-primary-contrast)' },
};
