/*
 * Describes fenmarra's home page as a scrollable view with grouped actions and its own header,
 * arrow and menu icons.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

const picture = picturesOf('fenmarra');
const logo = picture('logos', 'logo.svg');

/**
 * Keys 1 and 2 share one logo but have different photos, so a new hotel would take an entry in
 * both maps.
 */
export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  presentationWidthAlignment: true,
  navigationGroupImage: picture('icon', 'arrow.svg'),
  customHeaderContainer: true,
  logoImagePerHotel: { 1: logo, 2: logo },
  burgerMenuImg: picture('icon', 'menu.svg'),
  imgLogoSrcLayer: { 1: picture('root', 'bay-islands.jpg'), 2: picture('root', 'harbour-morning.jpg') },
};
