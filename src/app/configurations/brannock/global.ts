import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { fadingSlides } from '../shared/slides';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('brannock'),
  globalStyling: theme({ primary: '#5b3a63', secondary: '#4f6033', tertiary: '#8d6a3f' }),
  hasLandingPage: true,
  landingPageSlideOpts: fadingSlides(),
  serviceIdsForCustomNavigation: ['25', '295', '41', '57', '9'],
  serviceCustomNavigationPerHotel: Object.fromEntries(
    [2, 3, 4, 5, 6, 7].map((hotel) => [hotel, `https://wallet.example.com/brannock/${hotel}/pre-check-in`]),
  ),
};
