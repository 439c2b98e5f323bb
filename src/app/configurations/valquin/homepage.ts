/*
 * Sets up valquin's two home buttons over a vineyard photo. The logo wrapper style follows the
 * logoOnPhoto spread, so it wins over a same-named key there.
 */
import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content valquin',
  homeRootCssClass: 'caption-valquin',
  cssClassName: 'content tall-tiles',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('valquin', { 1: 'vineyard-sunset.jpg' }),
  logoWrapperStyle: { '--logo-width': '80%', '--logo-height': '80%' },
};
