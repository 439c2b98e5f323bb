/*
 * Joins the brand defaults, a theme with its own heading font and the page tree into the global
 * settings.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { travenDemo } from './zelmar-travendemo';

/**
 * The dictionary ties id 5 to a fixed route.
 */
export const global: GlobalRecord = {
  ...brand('travendemo'),
  globalStyling: theme({ primary: '#0b5fb8', secondary: '#b03a1a', headingFont: SANS }),
  dictionary: { 5: '/tabs/home/select-day-and-time' },
  dictionaryOfFacilities: true,
  zelmalConfig: travenDemo,
};
