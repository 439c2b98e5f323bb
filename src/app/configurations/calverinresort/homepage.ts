import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

const picture = picturesOf('calverinresort');

export const homepage: HomepageRecord = {
  homeview: 'genericView',
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  headerBtn: 'menu',
  imgLogoSrc: { 1: picture('root', 'sunset-bay.jpg') },
  imgLogoSrcLayer: { 1: picture('logos', 'logo-white.svg') },
};
