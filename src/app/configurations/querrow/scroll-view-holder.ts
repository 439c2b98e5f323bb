/*
 * Sets up the Querrow scroll views over the shared placesOnBand, which is spread first so that
 * these values win. Group captions align to the end and those of a single facility to the start,
 * each overriding capitalCaption.
 */
import type { ScrollViewHolderRecord } from '../model';
import { cover } from '../shared/home';
import { placesOnBand } from '../shared/place-tiles';
import { bandAcross, capitalCaption } from '../shared/tiles';

export const scrollViewHolder: ScrollViewHolderRecord = {
  ...placesOnBand,
  cssClassName: 'querrow',
  facilityCategoryGroupSize: 6,
  spaGroupSize: 6,
  isCaptionEnabledByType: { social: false },
  socialPageStyle: { '--background': cover('querrow', 'bg.png'), '--row-width': '60%' },
  facilityCategoryGroupStyle: { ...capitalCaption, '--texts-align': 'end' },
  facilityGroupStyle: bandAcross,
  singleFacilityContainer: { ...capitalCaption, '--texts-align': 'start', '--texts-inset': '16px 16px 16px 20%' },
};
