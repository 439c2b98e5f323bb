/*
 * Lays out the home page, with the logo over a photo and a narrow column of flow buttons.
 */
import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';

/**
 * The six sizes match the page tree's six tiles, and the photo's key, 2, is its hotelId. The
 * logo's top inset is the larger value: with 10% at 80px and a safe area of 47px, 47 + 64 = 111px
 * wins.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content tamsora',
  headerBtn: 'menu',
  cssHeader: 'overlay-left',
  headerStyle: { '--icon-opacity': '0.8' },
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('tamsora', { 2: 'palms-lagoon.jpg' }),
  logoWrapperStyle: { '--logo-width': '25%', '--logo-inset': 'max(10%, var(--ion-safe-area-top) + 64px) auto auto 10%' },
  flowButtonsContainerStyle: { width: '37%' },
  flowButtonStyle: { 0: { 'margin-bottom': '16px' } },
};
