import type { StyleMap } from '../../../configurations/model';

/** Overrides of the header's styles, by property key. */
export const headerSizes: Readonly<Record<string, StyleMap>> = {
  tamsora: { '--icon-opacity': '0.8' },
  // The bar keeps its colour while the tiles scroll under its white logo.
  wendrel: { '--top-logo-width': '140px', background: 'var(--ion-color-primary)' },
};

/** The same for the picture block. */
export const logoSizes: Readonly<Record<string, StyleMap>> = {
  // Logo over a picture
  zandrel: { '--logo-width': '25%', '--logo-inset': '50px 0 auto' },
  tamsora: { '--logo-width': '25%', '--logo-inset': 'max(10%, var(--ion-safe-area-top) + 64px) auto auto 10%' },
  querrow: { '--logo-inset': '30% 0 auto' },
  vazereduz: { '--logo-width': '35%', '--logo-inset': '0 0 calc(25 * var(--app-vw))' },
  travendemo: { '--logo-width': '35%', '--logo-inset': '0 0 calc(25 * var(--app-vw))' },
  brisquelhotel: { '--logo-width': '30%' },
  pemmory: { '--logo-width': '32%', '--logo-inset': '64px 0 auto' },
  nurbain: { '--logo-width': '40%' },
  valquin: { '--logo-width': '80%', '--logo-height': '80%' },
  veltrano: { '--logo-inset': '5% 0 auto' },
  harrowdel: { '--logo-width': '24%', '--logo-inset': '24px 24px auto auto' },

  // Logo without a picture
  wystra: { '--block-height': '180px', '--logo-height': '80%' },
  quellis: { '--block-height': '180px', '--logo-height': '80%', '--logo-width': '40%' },
  silvanu: { '--logo-height': '100%', '--logo-width': 'calc(100% - 32px)' },
  veltranostaff: { '--logo-width': '60%', background: 'none' },
  wendrel: { '--block-height': 'calc(var(--ion-safe-area-top) + 56px)', '--logo-max-width': '140px', '--logo-inset': '0 20px 0 auto' },

  // Zooming photos: the duration in each direction, and the logo over them
  brannock: { '--zoom-time': '4s' },
  dessarine: { '--logo-inset': 'auto 0 18%' },
  pirrel: { '--logo-inset': '13px auto auto 50px' },
};

/** Where the quick buttons are placed, if not over the picture. */
export const flowPlaces: Readonly<Record<string, 'header' | 'nowhere'>> = { drumvale: 'header', gorvath: 'nowhere' };
