import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  genericHomepageCSS: 'content wendrel',
  homeRootEnableCaption: false,
  headerBtn: 'menu',
  cssHeader: 'overlay-left',
  topHeaderLogo: { 1: picturesOf('wendrel')('logos', 'logo-white.svg') },
  topLogoContainerStyle: { 'justify-content': 'flex-end', 'padding-right': '20px' },
  cssClassName: 'content',
  cssLogo: 'sized-logo',
};
