/*
 * Describes the home page: a pier picture behind the content and the logo set by itself above it.
 */
import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';

/**
 * The ids 1, 2 and 3 are the keys of this brand's page trees. logoWrapperStyle stands after the
 * logoAlone spread, so this version wins if both set it.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [12],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content veltranostaff',
  homeRootCssClass: 'caption-veltranostaff',
  wrapperStyle: backdrop('veltranostaff', 'pier-morning.jpg'),
  cssHeader: 'overlay-right',
  cssClassName: 'content tall-tiles',
  cssLogo: 'sized-logo',
  ...logoAlone('veltranostaff', [1, 2, 3]),
  logoWrapperStyle: { '--logo-width': '60%', '--logo-inset': 'var(--ion-safe-area-top) 0 0', background: 'none' },
};
