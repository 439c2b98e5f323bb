/*
 * Sets the look of the Brisquel home page: tile widths, label style, menu button, and the logo on
 * a photo.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

/**
 * The first three tile sizes add up to 12 (4.3 + 3.4 + 4.3), and so do the last three (3.6 + 4.8 +
 * 3.6); keep both sums when resizing a tile.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [4.3, 3.4, 4.3, 3.6, 4.8, 3.6],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content brisquelhotel',
  homeRootCaptionStyle: { 'font-weight': '500' },
  homeControllerContainerStyle: { ...whiteLabels, '--app-radius': '4px' },
  headerBtn: 'menu',
  customBtn: picturesOf('brisquelhotel')('icon', 'menu.svg'),
  cssHeader: 'overlay-corner',
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('brisquelhotel', { 1: 'pool-noon.jpg' }),
  logoWrapperStyle: { '--logo-width': '30%' },
  flowButtonsContainerStyle: { width: '20%' },
  flowButtonStyle: { 3: { 'margin-bottom': '8px' } },
};
