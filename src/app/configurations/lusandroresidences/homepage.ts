import { picturesOf } from '../../../environments/pictures';
import type { HomepageRecord } from '../model';

const picture = picturesOf('lusandroresidences');

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  navigationGroupImage: picture('icon', 'arrow.svg'),
  customHeaderContainer: true,
  leftBurgerMenuImg: picture('icon', 'menu.svg'),
  logoImage: picture('logos', 'logo.svg'),
  searchImageUrl: picture('icon', 'search.svg'),
  welcomeMessagePattern: picture('background', 'pattern-olives.jpg'),
  disableRefresher: true,
};
