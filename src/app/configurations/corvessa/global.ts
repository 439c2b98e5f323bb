/*
 * Joins brand, colours and page tree of corvessa into its app-wide record; the tree is built in
 * zelmar-corvessa.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { corvessa } from './zelmar-corvessa';

export const global: GlobalRecord = {
  ...brand('corvessa'),
  globalStyling: theme({ primary: '#23415a', secondary: '#8c5a3c' }),
  zelmalConfig: corvessa,
};
