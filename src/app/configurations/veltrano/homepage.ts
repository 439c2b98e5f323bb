/*
 * Lays six round tiles over a photo, with one photo for each hotel key used in the global record.
 * The spreads come before the keys that adjust them, so the later keys win.
 */
import type { HomepageRecord } from '../model';
import { belowStatusBar, logoOnPhoto } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

/**
 * The 50% radius makes circles only while the tile ratio is 1; another ratio would give ovals. The
 * six button sizes match the six tiles that each hotel's root page gets from the veltrano
 * function.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeGenericContainerStyle: { 'padding-top': '16px' },
  homeGenericTileStyle: { '--tile-gap': '8px' },
  homeRootTitleContainerStyle: { '--texts-size': 'max(4 * var(--app-vw), 0.875rem)', '--shade-reach': '-4px -12px' },
  // Round tiles, with a rim that sets them off from the photo
  homeRootContainerStyle: { 'box-shadow': '0 0 0 2px #fff' },
  homeControllerContainerStyle: { ...whiteLabels, '--app-radius': '50%', '--tile-ratio': '1' },
  headerBtn: 'menu',
  cssHeader: 'overlay',
  cssClassName: 'content tiles-over-picture',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('veltrano', { 1: 'hills.jpg', 2: 'beach.jpg', 3: 'pool.jpg', 4: 'town.jpg', 5: 'harbour.jpg', 6: 'terrace.jpg' }),
  logoWrapperStyle: { '--logo-inset': `${belowStatusBar('5%')} 0 auto` },
  layerStyle: { width: '65%' },
  flowButtonsContainerStyle: { inset: `${belowStatusBar('14%')} auto auto 8px`, width: 'auto' },
};
