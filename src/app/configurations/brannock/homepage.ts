import type { HomepageRecord } from '../model';
import { fadingSlides } from '../shared/slides';

export const homepage: HomepageRecord = {
  homeview: 'brannockView',
  headerBtn: 'menu',
  topLogoWidth: '85%',
  slideOpts: fadingSlides(),
};
