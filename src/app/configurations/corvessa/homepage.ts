/*
 * Sets up the home screen of corvessa: six equal tiles with white captions over a full-page photo
 * and a small logo. Shared style pieces are spread in, then adjusted by the keys after them.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { belowStatusBar, fullPage, overPicture } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

const picture = picturesOf('corvessa');

/**
 * Keep '--tile-gap' behind the whiteLabels spread and logoStyle behind fullPage, since the later
 * key wins. The inset reads top, sides, bottom: the logo hangs from the top and its height stays
 * free.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  homeGenericTileStyle: { ...whiteLabels, '--tile-gap': '5px' },
  homeRootCaptionStyle: { 'font-weight': '300', 'letter-spacing': '0.04em', 'text-transform': 'capitalize' },
  headerBtn: 'menu',
  headerStyle: overPicture,
  ...fullPage,
  // A small logo at the top of the picture
  imgLogoSrc: { 1: picture('logos', 'logo-white.svg') },
  imgLogoSrcLayer: { 1: picture('root', 'terrace-dusk.jpg') },
  logoStyle: { inset: `${belowStatusBar('9%')} 0 auto`, width: '36%' },
};
