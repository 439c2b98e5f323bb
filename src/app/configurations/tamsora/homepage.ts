import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content tamsora',
  headerBtn: 'menu',
  cssHeader: 'overlay-left',
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('tamsora', { 2: 'palms-lagoon.jpg' }),
  flowButtonsContainerStyle: { width: '37%' },
  flowButtonStyle: { 0: { 'margin-bottom': '16px' } },
};
