/*
 * Joins the shared brand settings, a two-colour theme and the bilingual page tree.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { wendrel } from './zelmar-wendrel';

/**
 * The brand spread comes first, so the keys below it win over equal ones.
 */
export const global: GlobalRecord = {
  ...brand('wendrel'),
  globalStyling: theme({ primary: '#12695e', secondary: '#7d5726' }),
  hasMultiLanguageSystem: true,
  zelmalConfig: wendrel,
};
