import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { edgeToEdge, overPicture } from '../shared/home';

const picture = picturesOf('trevallo');
const line = '1px solid var(--ion-background-color)';

export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6],
  // Six tiles without pictures fill the lower half, with lines between them.
  homeGenericContainerStyle: { height: '100%' },
  homeGenericTileSpecificIndexStyle: {
    0: { 'border-right': line, 'border-bottom': line },
    1: { 'border-bottom': line },
    2: { 'border-right': line, 'border-bottom': line },
    3: { 'border-bottom': line },
    4: { 'border-right': line },
  },
  homeRootContainerStyle: {
    '--app-radius': '0',
    '--tile-ground': 'color-mix(in srgb, var(--ion-color-primary) 14%, var(--ion-background-color))',
    // For pictures, which only the back end's page tree has.
    '--tile-shade': 'var(--app-disc)',
  },
  homeRootTitleContainerStyle: { color: 'var(--ion-color-primary)' },
  homeRootCaptionStyle: { '--texts-size': '1.125rem', '--letter': '0.74', 'font-weight': '600', 'letter-spacing': '0.04em' },
  homeControllerContainerStyle: { '--tiles-inset': '0', '--tile-gap': '0', '--tile-ratio': '1.5' },
  headerBtn: 'menu',
  headerToolbarStyle: overPicture,
  logoWrapperStyle: { ...edgeToEdge, margin: '0', height: '47vh' },
  wrapperStyle: { 'padding-bottom': '0' },
  // The photo stands behind the logo, which comes in both languages. Plain pages show it too, so it isn't white.
  localizedLogo: { 1: { en: picture('logos', 'logo-badge.svg'), gr: picture('logos', 'logo-badge-gr.svg') } },
  imgLogoSrcLayer: { 1: picture('root', 'windmills-noon.jpg') },
  translateBtnStyle: { top: '40vh' },
};
