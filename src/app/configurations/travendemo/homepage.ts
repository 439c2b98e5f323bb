/*
 * Starts the home page from the shared column layout, then adds its own classes, label colours and
 * logo.
 */
import type { HomepageRecord } from '../model';
import { columnHome } from '../shared/columns';
import { logoOnPhoto } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

/**
 * Keys after columnHome win over it. The photo's key, 1, is the page tree's hotelId.
 */
export const homepage: HomepageRecord = {
  ...columnHome,
  homeRootCssClass: 'caption-pellathor',
  homeControllerContainerStyle: whiteLabels,
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('travendemo', { 1: 'resort-noon.jpg' }),
  logoWrapperStyle: { '--logo-width': '35%', '--logo-inset': '0 0 calc(25 * var(--app-vw))' },
};
