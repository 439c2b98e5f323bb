import type { HomepageRecord } from '../model';
import { columnHome } from '../shared/columns';
import { logoOnPhoto } from '../shared/home';

export const homepage: HomepageRecord = {
  ...columnHome,
  homeRootCssClass: 'caption-pellathor',
  cssClassName: 'content',
  cssLogo: 'layered-logo',
  ...logoOnPhoto('travendemo', { 1: 'pier-lanterns.jpg' }),
};
