/*
 * Combines feldra's brand values, a two-colour theme and its page tree. Keys written after the
 * brand spread win over brand's.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { feldra } from './zelmar-feldra';

export const global: GlobalRecord = {
  ...brand('feldra'),
  globalStyling: theme({ primary: '#6b6a1d', secondary: '#8f4a24' }),
  loaderWidth: '20%',
  zelmalConfig: feldra,
};
