import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { edgeToEdge, overPicture } from '../shared/home';

const picture = picturesOf('trevallo');

export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6],
  // Four tiles fill the lower half, with lines between them.
  homeGenericContainerStyle: { height: '100%' },
  homeGenericTileSpecificIndexStyle: {
    0: { 'border-right': '1px solid #fff', 'border-bottom': '1px solid #fff' },
    1: { 'border-bottom': '1px solid #fff' },
    2: { 'border-right': '1px solid #fff' },
    3: {},
  },
  homeRootContainerStyle: { '--app-radius': '0' },
  homeRootTitleContainerStyle: { 'text-transform': 'uppercase' },
  homeRootCaptionStyle: { 'letter-spacing': '0.1em' },
  homeControllerContainerStyle: { '--tiles-inset': '0', '--tile-gap': '0', '--tile-ratio': '0.95' },
  headerBtn: 'menu',
  headerToolbarStyle: overPicture,
  logoWrapperStyle: edgeToEdge,
  wrapperStyle: { 'padding-bottom': '0' },
  // The photo stands behind the logo, which comes in both languages.
  localizedLogo: { 1: { en: picture('logos', 'logo-white.svg'), gr: picture('logos', 'logo-white-gr.svg') } },
  imgLogoSrcLayer: { 1: picture('root', 'windmills-ridge.jpg') },
  translateBtnStyle: { top: '40%' },
};
