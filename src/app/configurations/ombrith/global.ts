import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { ombrith } from './zelmar-ombrith';

export const global: GlobalRecord = {
  ...brand('ombrith'),
  globalStyling: theme({ primary: '#5b4a5e', secondary: '#69612f' }),
  loaderWidth: '25%',
  logoWidth: '20%',
  zelmalConfig: ombrith,
};
