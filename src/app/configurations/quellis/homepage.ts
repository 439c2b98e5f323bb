/*
 * Lays out the Quellis home page. The sizes follow the spread backdrop, so they override it, while
 * logoAlone comes last and would override the keys above; its id 2 is the hotelId in global.
 */
import type { HomepageRecord } from '../model';
import { backdrop, logoAlone } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 12, 12, 12, 12],
  homeRootEnableCaption: true,
  genericHomepageCSS: 'content wystra',
  homeRootSubtitleStyle: { 'text-align': 'center' },
  // A band across the tile
  homeRootTitleContainerStyle: { '--shade-reach': '-8px -100vmax' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: { ...backdrop('quellis', 'reef.jpg'), '--block-height': '180px', '--logo-height': '80%', '--logo-width': '40%' },
  ...logoAlone('quellis', [2]),
};
