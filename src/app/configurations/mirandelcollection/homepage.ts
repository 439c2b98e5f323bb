import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord, StyleMap } from '../model';

/** The last two tiles have their names at the foot. */
const low: StyleMap = { 'justify-content': 'flex-end' };

export const homepage: HomepageRecord = {
  buttonsSize: [12, 6, 6, 12, 6, 6],
  homeGenericContainerStyle: { 'padding-top': '4px' },
  homeGenericTileStyle: { '--tile-gap': '3px' },
  homeRootTitleContainerStyle: { 'letter-spacing': '0.02em' },
  homeRootSpecificIndexTitleStyle: { 4: low, 5: low },
  cssClassName: 'content',
  imgLogoSrc: { 2: picturesOf('mirandelCollection')('root', 'coast-villas.jpg') },
  flowButtonsContainerStyle: { bottom: '16px' },
};
