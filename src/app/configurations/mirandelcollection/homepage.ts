import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { captionAtFoot } from '../shared/tiles';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 6, 6, 12, 6, 6],
  homeGenericContainerStyle: { 'padding-top': '4px' },
  homeGenericTileStyle: { '--tile-gap': '3px' },
  homeRootTitleContainerStyle: { 'letter-spacing': '0.02em' },
  homeRootSpecificIndexTitleStyle: { 4: captionAtFoot, 5: captionAtFoot },
  cssClassName: 'content',
  imgLogoSrc: { 2: picturesOf('mirandelCollection')('root', 'coast-villas.jpg') },
  flowButtonsContainerStyle: { bottom: '16px' },
};
