import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { harbour } from './zelmar-veltrano-harbour';
import { heights } from './zelmar-veltrano-heights';
import { lagoon, suites } from './zelmar-veltrano-lagoon';
import { oldTown, shore } from './zelmar-veltrano-old-town';

export const global: GlobalRecord = {
  ...brand('veltrano'),
  globalStyling: theme({ primary: '#7a2436', secondary: '#5f6130', tertiary: '#a56a2a' }),
  globalStylingPerHotel: {
    1: theme({ primary: '#8c3b1f', secondary: '#4d5f3a', tertiary: '#a56a2a' }),
    2: theme({ primary: '#1f4f6b', secondary: '#8a5a1c', tertiary: '#5d7f76' }),
    3: theme({ primary: '#4a4f1f', secondary: '#8c3b1f', tertiary: '#9c7a2b' }),
    4: theme({ primary: '#5a3560', secondary: '#6d5a1e', tertiary: '#a2576b' }),
  },
  logoWidth: '25%',
  hasLandingPage: true,
  defaultFeedback: [160, 211, 195, 134, 244, 103],
  fciExtraFields: true,
  zelmalConfig: { 1: heights, 2: shore, 3: lagoon, 4: oldTown, 5: harbour, 6: suites },
};
