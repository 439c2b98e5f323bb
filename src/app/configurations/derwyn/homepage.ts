import type { HomepageRecord, StyleMap } from '../model';
import { fullPage, logoAlone, overPicture } from '../shared/home';

/** The names of the two narrow tiles stand beside a rule. */
const ruled: StyleMap = { 'align-self': 'center', height: '50px', 'margin-left': '12px', 'border-left': '1px solid' };

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 6, 6, 12],
  homeControllerContainerStyle: { '--tile-gap': '8px' },
  homeRootContainerStyle: { '--app-radius': '4px' },
  homeRootSpecificIndexTitleStyle: { 3: ruled, 4: ruled },
  homeRootCaptionStyle: { 'font-size': '24px' },
  headerBtn: 'menu',
  headerStyle: overPicture,
  ...fullPage,
  imageContainerStyle: { filter: 'brightness(92%)' },
  ...logoAlone('derwyn', [1, 2]),
  logoStyle: { width: '50%' },
};
