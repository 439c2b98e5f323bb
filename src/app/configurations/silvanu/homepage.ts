/*
 * Lays out the home page: six tiles, their captions, a menu button in the header and a logo over a
 * background picture.
 */
import type { HomepageRecord } from '../model';
import { backdrop, logoAlone, overPicture } from '../shared/home';
import { captionAtFoot } from '../shared/tiles';

/**
 * The six sizes match the six tiles in the page tree. Keys after a spread win over it, so
 * logoStyle must stay below logoAlone for the 64% to hold whatever that brings.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeGenericContainerStyle: { 'padding-bottom': '8px' },
  homeGenericTileStyle: { '--tile-ratio': '0.8' },
  homeRootTitleContainerStyle: { ...captionAtFoot, '--texts-align': 'start', '--texts-inset': '10px' },
  homeRootCaptionStyle: { 'font-weight': '300' },
  headerBtn: 'menu',
  headerToolbarStyle: { ...overPicture, top: '12px', right: '12px' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: { ...backdrop('silvanu', 'cliffs-noon.jpg'), '--logo-height': '100%', '--logo-width': 'calc(100% - 32px)' },
  ...logoAlone('silvanu', [1]),
  logoStyle: { width: '64%' },
};
