import type { HomepageRecord } from '../model';
import { belowStatusBar, logoOnPhoto, overPicture } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [4, 4, 4, 4, 4, 4],
  homeRootEnableCaption: true,
  // White cards with the picture above the name
  homeGenericContainerStyle: { 'padding-top': '4px' },
  homeRootContainerStyle: { '--tile-ratio': '0.85', background: 'var(--ion-background-color)', 'box-shadow': 'var(--app-shadow)' },
  homeRootImageContainerStyle: { bottom: 'auto', 'aspect-ratio': '10 / 7' },
  homeRootTitleContainerStyle: {
    'margin-top': '70%',
    '--texts-inset': '4px',
    '--tile-shade': 'none',
    color: 'var(--ion-text-color)',
  },
  homeControllerContainerStyle: { 'margin-top': '4px' },
  headerBtn: 'menu',
  menuSlot: 'start',
  headerToolbarStyle: overPicture,
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('harrowdel', { 1: 'pier-noon.jpg' }),
  logoWrapperStyle: { '--logo-width': '24%', '--logo-inset': `${belowStatusBar('24px')} 24px auto auto` },
};
