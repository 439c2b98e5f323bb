/*
 * Joins the shared brand settings, a two-colour theme and the page tree of this brand.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { wystra } from './zelmar-wystra';

/**
 * logoWidth stands below the brand spread so that 'initial' wins over a width set there.
 */
export const global: GlobalRecord = {
  ...brand('wystra'),
  globalStyling: theme({ primary: '#4a5560', secondary: '#94560a' }),
  logoWidth: 'initial',
  zelmalConfig: wystra,
};
