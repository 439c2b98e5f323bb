/*
 * Lays out the home page for the Querrow hotels, with one background photo per hotel id. The six
 * button sizes equal the number of tiles in querrowBeach, and the three flow button styles the
 * number of its flow buttons.
 */
import type { HomepageRecord, StyleMap } from '../model';
import { logoOnPhoto } from '../shared/home';
import { whiteLabels } from '../shared/tiles';

/** Quick buttons with the corners of the tiles. */
const square: StyleMap = { 'border-radius': '8px' };

/**
 * The 8px of --app-radius is repeated in square, so change both together.
 */
export const homepage: HomepageRecord = {
  buttonsSize: [6, 6, 6, 6, 6, 6],
  homeGenericContainerStyle: { padding: '4px 0' },
  homeGenericTileStyle: { '--tile-ratio': '1.5' },
  homeRootTitleContainerStyle: { '--texts-at': 'end', 'padding-bottom': '12px' },
  homeControllerContainerStyle: { ...whiteLabels, '--app-radius': '8px' },
  headerBtn: 'menu',
  menuBtnStyle: { 'font-size': '28px' },
  cssHeader: 'overlay',
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('querrow', { 2: 'beach-umbrellas.jpg', 3: 'town-square.jpg', 4: 'hills-meadow.jpg' }),
  logoWrapperStyle: { '--logo-inset': '30% 0 auto' },
  flowButtonsContainerStyle: { width: '25%' },
  flowButtonStyle: { 0: square, 1: square, 2: square },
};
