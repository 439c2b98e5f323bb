import type { HomepageRecord } from '../model';
import { backdrop, logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12],
  homeRootEnableCaption: false,
  // A pale ground, from which the tiles stand out
  wrapperStyle: { ...backdrop('pemmory', 'reef.jpg'), 'box-shadow': 'inset 0 0 0 100vmax rgb(255 255 255 / 78%)' },
  cssHeader: 'overlay-right',
  cssClassName: 'content shared-height',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('pemmory', { 1: 'sea-horizon-noon.jpg' }),
};
