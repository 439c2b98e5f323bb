/*
 * Describes drumvale's home page: a scrollable view with grouped actions, 1.6 slides per view, and
 * a logo from the brand's own pictures.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  showSwiperSlides: true,
  slidesPerView: 1.6,
  customHeaderContainer: true,
  logoImage: picturesOf('drumvale')('logos', 'logo.svg'),
  flowButtonsPlace: 'header',
};
