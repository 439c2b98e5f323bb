import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeGenericContainerStyle: { 'padding-top': '16px' },
  homeGenericTileStyle: { '--tile-gap': '8px' },
  homeRootTitleContainerStyle: { 'font-weight': '500' },
  // Round tiles, with a rim that sets them off from the photo
  homeRootContainerStyle: { 'box-shadow': '0 0 0 2px #fff' },
  homeControllerContainerStyle: { '--app-radius': '50%', '--tile-ratio': '1' },
  headerBtn: 'menu',
  cssHeader: 'overlay',
  cssClassName: 'content tiles-over-picture',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('veltrano', { 1: 'hills.jpg', 2: 'beach.jpg', 3: 'pool.jpg', 4: 'town.jpg', 5: 'harbour.jpg', 6: 'terrace.jpg' }),
  layerStyle: { width: '65%' },
  flowButtonsContainerStyle: { inset: '14% auto auto 8px', width: 'auto' },
};
