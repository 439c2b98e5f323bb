/*
 * Sets the group's colours, languages, login rule and page trees. Property 1 has a theme of its
 * own, which repeats two of the group's colours, so a change to `onPrimary` or `secondary` has to
 * be made in both.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { beach } from './zelmar-nurbain-beach';
import { gardens } from './zelmar-nurbain-gardens';

/**
 * The keys of `zelmalConfig` are property ids; the beach's key 1 equals the `hotelId` in its tree.
 */
export const global: GlobalRecord = {
  ...brand('nurbain'),
  globalStyling: theme({ primary: '#4b1f4f', onPrimary: '#fbf3e4', secondary: '#8a6414', tertiary: '#a3324b' }),
  globalStylingPerHotel: { 1: theme({ primary: '#123c4a', onPrimary: '#fbf3e4', secondary: '#8a6414', tertiary: '#2f7f86' }) },
  loaderWidth: '25%',
  logoWidth: '90%',
  chatIconsPerHotel: true,
  secondaryForecastDays: 'later',
  availableTranslations: ['en', 'bg'],
  hasMultiLanguageSystem: true,
  hasLandingPage: true,
  needLoginToNavigate: true,
  defaultFeedback: [1, 4],
  gdprPreferencesPath: { bg: '/bg-bg' },
  dictionary: { 72: '/specific-hotel-pages/nurbain/casino-points' },
  zelmalConfig: { 1: beach, 2: gardens },
};
