import type { StyleMap } from '../../configurations/model';

/** What differs by property within one look of the picture block, by property key. */
export const logoSizes: Readonly<Record<string, StyleMap>> = {
  // The logo that lies over the picture
  zandrel: { '--layer-width': '25%', '--layer-inset': '50px 0 auto' },
  tamsora: { '--layer-width': '25%', '--layer-inset': '10% auto auto 10%' },
  querrow: { '--layer-inset': '30% 0 auto' },
  vazereduz: { '--layer-width': '35%', '--layer-inset': '0 0 25vw' },
  travendemo: { '--layer-width': '35%', '--layer-inset': '0 0 25vw' },
  brisquelhotel: { '--layer-width': '30%' },
  pemmory: { '--layer-width': '32%', '--layer-inset': '64px 0 auto' },
  nurbain: { '--layer-width': '40%' },
  valquin: { '--layer-width': 'auto', '--layer-height': '80%' },
  veltrano: { '--layer-inset': '5% 0 auto' },
  harrowdel: { '--layer-width': '24%', '--layer-inset': '24px 24px auto auto' },

  // The only picture
  wystra: { '--block-height': '85px', '--logo-height': '80%' },
  quellis: { '--block-height': '85px', '--logo-height': '80%', '--logo-width': '40%' },
  silvanu: { '--logo-height': '100%', '--logo-width': 'calc(100% - 32px)' },
  veltranostaff: { '--logo-width': '60%' },
  wendrel: { '--block-height': '125px', '--logo-max-width': '140px', '--logo-inset': 'auto 20px auto auto' },

  // Photos that zoom: how long each way takes, and the logo over them
  brannock: { '--zoom-time': '4s' },
  dessarine: { '--layers-inset': 'auto 0 18%' },
  pirrel: { '--layers-inset': '13px auto auto 50px' },
};
