import type { ScrollViewHolderRecord } from '../model';
import { startOfBand } from './facility-tiles';
import { capitalCaption } from './tiles';

/** Places with their words on a band at the foot of the picture. */
export const placesOnBand: ScrollViewHolderRecord = { poiContainerStyle: { ...startOfBand, '--tile-height': '200px' } };

/** Low, darker places with their name in capitals, above their distance. */
export const placesInCapitals: ScrollViewHolderRecord = {
  poiContainerStyle: {
    ...capitalCaption,
    '--tile-height': '150px',
    '--tile-brightness': '0.7',
    '--tile-shade': 'var(--app-light-veil)',
    '--texts-size': '1.125rem',
  },
  distanceOnBand: true,
};
