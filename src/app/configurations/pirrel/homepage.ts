import type { HomepageRecord } from '../model';
import { belowStatusBar, logoAlone } from '../shared/home';
import { fadingSlides } from '../shared/slides';

export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content pirrel',
  homeRootCssClass: 'pirrel',
  cssHeader: 'overlay-left',
  cssClassName: 'content',
  cssLogo: 'zooming-slides',
  ...logoAlone('pirrel', [1]),
  logoWrapperStyle: { '--logo-inset': `${belowStatusBar('13px')} auto auto 50px` },
  slideOpts: fadingSlides(),
};
