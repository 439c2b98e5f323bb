/*
 * Sets up a scrolling home screen for costalusandro with grouped content, titles on the images and
 * a custom header. Its icons, logo and background all come through one helper bound to this
 * property, which takes the folder first and the file second.
 */
import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

const picture = picturesOf('costalusandro');

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  groupContainerStyle: { 'margin-bottom': '4px', background: 'var(--app-surface)' },
  navigationGroupImage: picture('icon', 'arrow.svg'),
  showTitleOnImage: true,
  homeControllerContainerStyle: { 'padding-bottom': '20px' },
  customHeaderContainer: true,
  leftBurgerMenuImg: picture('icon', 'menu.svg'),
  logoImage: picture('logos', 'logo.svg'),
  searchImageUrl: picture('icon', 'search.svg'),
  welcomeMessagePattern: picture('background', 'pattern-waves.jpg'),
};
