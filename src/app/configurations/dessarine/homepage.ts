/*
 * Sets up the home screen of dessarine: six equal captioned tiles below fading slides, with the
 * logo alone over them. The logo inset is written after the spread, so it holds whatever logoAlone
 * returns.
 */
import type { HomepageRecord } from '../model';
import { logoAlone } from '../shared/home';
import { fadingSlides } from '../shared/slides';

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content dessarine',
  homeRootCssClass: 'caption-dessarine',
  cssHeader: 'overlay',
  cssClassName: 'content',
  cssLogo: 'zooming-slides',
  ...logoAlone('dessarine', [1]),
  logoWrapperStyle: { '--logo-inset': 'auto 0 18%' },
  slideOpts: fadingSlides(),
};
