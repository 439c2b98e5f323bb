/*
 * Collects the app-wide settings of drumvale, which starts from a landing page and runs without a
 * sidebar. Brand is spread first, so the keys below it take precedence.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

const picture = picturesOf('drumvale');

/**
 * Logging out leads to the same path as the landing page, so the two settings should change
 * together. The back and home icons are each given under two keys; a new picture has to be entered
 * in both.
 */
export const global: GlobalRecord = {
  ...brand('drumvale'),
  globalStyling: theme({ primary: '#46523a', secondary: '#8a4a1f', tertiary: '#39617a' }),
  hasLandingPage: true,
  landingPathPage: '/landing/results',
  showLandingResultPageHeader: true,
  landingPageHeaderImage: picture('logos', 'logo-white.svg'),
  redirectAfterLogout: '/landing/results',
  disableSidebar: true,
  useListPage: true,
  useNewFinalView: true,
  fetchReservationIfNotActive: true,
  customHeader: true,
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  backButtonImg: picture('icon', 'back.svg'),
  homeButtonTransparentIcon: picture('icon', 'home.svg'),
};
