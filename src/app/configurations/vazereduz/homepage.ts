/*
 * Starts from the shared column layout and adjusts it, so columnHome has to stay first for the
 * later keys to win.
 */
import type { HomepageRecord } from '../model';
import { columnHome } from '../shared/columns';
import { logoOnPhoto } from '../shared/home';

/**
 * The columns are 76 times --app-vw high, but at least 300px: a unit of 3.9px gives 296.4px, so
 * 300px applies, while 4px gives 304px.
 */
export const homepage: HomepageRecord = {
  ...columnHome,
  homePellathorContainerStyle: { '--columns-height': 'max(300px, 76 * var(--app-vw))' },
  homePellathorTileStyle: { gap: '0' },
  homeRootContainerStyle: { '--app-radius': '24px' },
  // The tall tile in the middle
  homeRootSpedificIndexContainerStyle: { '1.0': { '--app-radius': '120px' } },
  homeRootImageContainerStyle: { inset: '-1px' },
  homeRootEnableCaption: false,
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('vazereduz', { 1: 'pool-palms.jpg' }),
  logoWrapperStyle: { '--logo-width': '35%', '--logo-inset': '0 0 calc(25 * var(--app-vw))' },
  flowButtonsContainerStyle: { width: '25%' },
};
