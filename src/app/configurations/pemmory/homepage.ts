import type { HomepageRecord } from '../model';
import { dimmed, logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12],
  homeRootEnableCaption: false,
  wrapperStyle: dimmed('pemmory', 'sea-night.jpg'),
  cssHeader: 'overlay-right',
  cssClassName: 'content shared-height',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('pemmory', { 1: 'ship-horizon.jpg' }),
};
