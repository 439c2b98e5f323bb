/*
 * Describes feldra's home page: six buttons of size 6, a menu button at the start of the header,
 * and a logo on a photo.
 */
import type { HomepageRecord } from '../model';
import { belowStatusBar, logoOnPhoto, overPicture } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

/**
 * Order matters: top follows the overPicture spread, and layerStyle follows the logoOnPhoto
 * spread, so the values written here win.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeRootEnableCaption: true,
  homeRootCaptionStyle: { 'font-style': 'italic' },
  homeControllerContainerStyle: whiteLabels,
  headerBtn: 'menu',
  menuSlot: 'start',
  headerToolbarStyle: { ...overPicture, top: '6%' },
  cssClassName: 'content',
  cssLogo: 'plain-logo',
  ...logoOnPhoto('feldra', { 1: 'meadow-noon.jpg' }),
  layerStyle: { inset: `${belowStatusBar('8%')} 0 auto`, width: '36%' },
};
