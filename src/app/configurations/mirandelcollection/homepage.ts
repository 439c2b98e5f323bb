import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';
import { captionAtFoot } from '../shared/tiles';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 6, 6, 12, 6, 6],
  homeGenericContainerStyle: { 'padding-top': '4px' },
  homeGenericTileStyle: { '--tile-gap': '3px' },
  homeRootTitleContainerStyle: { 'letter-spacing': '0.02em' },
  homeRootSpecificIndexTitleStyle: { 4: captionAtFoot, 5: captionAtFoot },
  cssClassName: 'content',
  logoWrapperStyle: backdrop('mirandelCollection', 'coast-villas.jpg'),
  ...logoAlone('mirandelCollection', [2]),
  flowButtonsContainerStyle: { bottom: '16px' },
};
