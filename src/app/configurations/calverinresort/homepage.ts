/*
 * Lays out the home screen of calverinresort, with eight tiles of equal size. The logo-and-photo
 * spread comes last, so its keys would replace equal ones above it.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';
import { logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  homeview: 'genericView',
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  headerBtn: 'menu',
  customBtn: picturesOf('calverinresort')('icon', 'menu.svg'),
  menuBtnStyle: { width: '26px' },
  ...logoOnPhoto('calverinresort', { 1: 'seaside-noon.jpg' }),
};
