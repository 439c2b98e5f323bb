import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  genericHomepageCSS: 'content wendrel',
  // The pictures bear the names, so the tiles keep their phone shape on a tablet; two to a row would leave half of its screen empty.
  homeGenericTileStyle: { '--tile-ratio': '2', 'flex-basis': '100%' },
  localizedTiles: true,
  homeRootEnableCaption: false,
  headerBtn: 'menu',
  cssHeader: 'overlay-left',
  // The bar keeps its colour while the tiles scroll under its white logo.
  headerStyle: { '--top-logo-width': '140px', background: 'var(--ion-color-primary)' },
  topHeaderLogo: { 1: picturesOf('wendrel')('logos', 'logo-white.svg') },
  topLogoContainerStyle: { 'justify-content': 'flex-end', 'padding-right': '20px' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
  logoWrapperStyle: {
    flex: 'none',
    '--block-height': 'calc(var(--ion-safe-area-top) + 56px)',
    '--logo-max-width': '140px',
    '--logo-inset': '0 20px 0 auto',
  },
};
