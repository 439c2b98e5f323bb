/*
 * Lays out the Selvarin home page, with six button sizes for the six tiles of its tree. The order
 * matters at the end: logoStyle follows logoAlone, so the 64% width wins over a logoStyle from
 * that spread.
 */
import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeRootEnableCaption: true,
  homeGenericContainerStyle: { 'padding-bottom': '8px' },
  homeGenericTileStyle: { '--tile-gap': '6px' },
  homeRootCssClass: 'caption-selvarin',
  homeRootContainerStyle: { ...whiteLabels, '--app-radius': '0' },
  homeRootCaptionStyle: { 'letter-spacing': '0.08em', '--letter': '0.9', '--texts-size': '0.9375rem' },
  cssClassName: 'content',
  cssLogo: 'plain-logo',
  logoWrapperStyle: backdrop('selvarin', 'jetty-sunset.jpg'),
  ...logoAlone('selvarin', [1]),
  logoStyle: { width: '64%' },
};
