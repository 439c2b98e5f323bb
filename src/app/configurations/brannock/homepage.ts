/*
 * Sets the look of the Brannock home page: five tiles in two rows, one white logo for the hotels 2
 * to 7, fading slides, and three flow buttons pinned over the picture.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { overPicture } from '../shared/home';
import { fadingSlides } from '../shared/slides';

/**
 * The same file serves the six hotel ids below; a new hotel needs its own key in topHeaderLogo.
 */
const logo = picturesOf('brannock')('logos', 'logo-white.svg');

/**
 * The caption size has a floor: with --app-vw at 3px, 4 * 3px gives 12px, so 0.875rem wins, which
 * is 14px at a root size of 16px.
 */
export const homepage: HomepageRecord = {
  homeview: 'brannockView',
  buttonsSize: [
    [0, 1, 2],
    [3, 4],
  ],
  homeRootCaptionStyle: { '--texts-size': 'max(4 * var(--app-vw), 0.875rem)' },
  homeControllerContainerStyle: { '--place-columns': '32.5fr 32.5fr 35fr' },
  headerBtn: 'menu',
  headerToolbarStyle: overPicture,
  topHeaderLogo: { 2: logo, 3: logo, 4: logo, 5: logo, 6: logo, 7: logo },
  topLogoWidth: '85%',
  topLogoContainerStyle: { width: 'auto' },
  cssClassName: 'content',
  cssLogo: 'zooming-slides',
  logoWrapperStyle: { '--zoom-time': '4s' },
  slideOpts: fadingSlides(),
  // Two buttons in the lower corners, and one above the right one
  flowButtonsContainerStyle: { inset: '0', width: 'auto' },
  flowButtonStyle: {
    0: { position: 'absolute', inset: 'auto auto 12px 12px' },
    1: { position: 'absolute', inset: 'auto 12px 12px auto' },
    2: { position: 'absolute', inset: 'auto 12px 84px auto' },
  },
};
