/*
 * Holds the group's theme and gathers the hotels' page trees under their hotel keys.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { harbour } from './zelmar-veltrano-harbour';
import { heights } from './zelmar-veltrano-heights';
import { lagoon, suites } from './zelmar-veltrano-lagoon';
import { oldTown, shore } from './zelmar-veltrano-old-town';

/**
 * Goes into the group's theme and the per-hotel ones, so one edit recolours them all.
 */
const primary = '#7a2436';

/**
 * Hotel keys aren't property ids: 6 is the Suites, whose tree carries hotelId 3. The
 * defaultFeedback numbers are page ids, such as 160, the Lagoon's feedback page.
 */
export const global: GlobalRecord = {
  ...brand('veltrano'),
  globalStyling: theme({ primary, secondary: '#5f6130', tertiary: '#a56a2a' }),
  // The icons are pictures in the group's own colour, so the hotels differ in their second one.
  globalStylingPerHotel: {
    1: theme({ primary, secondary: '#4d5f3a', tertiary: '#a56a2a' }),
    2: theme({ primary, secondary: '#1f4f6b', tertiary: '#5d7f76' }),
    3: theme({ primary, secondary: '#1d5f5c', tertiary: '#9c7a2b' }),
    4: theme({ primary, secondary: '#5a3560', tertiary: '#a2576b' }),
  },
  logoWidth: '25%',
  hasLandingPage: true,
  defaultFeedback: [160, 211, 195, 134, 244, 103],
  fciExtraFields: true,
  zelmalConfig: { 1: heights, 2: shore, 3: lagoon, 4: oldTown, 5: harbour, 6: suites },
};
