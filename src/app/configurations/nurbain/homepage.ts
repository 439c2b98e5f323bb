/*
 * Lays out six home page tiles under a logo on a photo chosen by property. Caption size follows
 * the screen but never drops below 0.875rem.
 */
import type { HomepageRecord } from '../model';
import { belowStatusBar, logoOnPhoto } from '../shared/home';

/**
 * Keys after the `logoOnPhoto` spread win over the same keys in it. `inset` runs top, right,
 * bottom, left, which pins the flow buttons to the top left.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeGenericContainerStyle: { 'padding-top': '4px' },
  homeGenericTileStyle: { '--tile-gap': '6px', '--tile-ratio': '1.6' },
  homeRootCaptionStyle: {
    '--texts-size': 'max(3.5 * var(--app-vw), 0.875rem)',
    '--letter': '0.9',
    'letter-spacing': '0.08em',
    'text-transform': 'uppercase',
  },
  headerBtn: 'menu',
  cssHeader: 'overlay-without-badge',
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('nurbain', { 1: 'beach-golden.jpg', 2: 'garden-fountain.jpg' }),
  logoWrapperStyle: { '--logo-width': '40%' },
  flowButtonsContainerStyle: { inset: `${belowStatusBar('10%')} auto auto 10%`, width: '60px' },
  flowButtonsNeedLogin: true,
};
