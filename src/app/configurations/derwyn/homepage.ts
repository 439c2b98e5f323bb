/*
 * Lays out the home screen that both derwyn properties share: full-width tiles with one narrower
 * pair, over a full-page picture with the logo alone.
 */
import type { HomepageRecord, StyleMap } from '../model';
import { fullPage, logoAlone, overPicture } from '../shared/home';

/** The names of the two narrow tiles stand beside a rule. */
const ruled: StyleMap = {
  'align-self': 'center',
  'min-height': '50px',
  'margin-inline': '12px',
  'border-left': '1px solid',
  '--texts-inset': '6px 10px',
  '--shade-reach': '-6px -10px',
  '--tile-radius': '0',
  '--texts-align': 'start',
};

/**
 * Title styles are keyed by tile position counted from zero: 3 and 4 are the two tiles of size 6.
 * Moving a size in buttonsSize means moving these keys too. logoStyle stays last so that no spread
 * replaces it.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 6, 6, 12],
  homeControllerContainerStyle: { '--tile-gap': '8px' },
  homeRootContainerStyle: { '--app-radius': '4px' },
  homeRootSpecificIndexTitleStyle: { 3: ruled, 4: ruled },
  homeRootCaptionStyle: { '--texts-size': '1.5rem' },
  headerBtn: 'menu',
  headerStyle: overPicture,
  ...fullPage,
  ...logoAlone('derwyn', [1, 2]),
  logoStyle: { width: '50%' },
};
