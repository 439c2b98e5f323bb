/*
 * Joins brand, colours and page tree of dessarine. The tree comes in English, German and French,
 * which goes with the multi-language switch set here.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { dessarine } from './zelmar-dessarine';

export const global: GlobalRecord = {
  ...brand('dessarine'),
  globalStyling: theme({ primary: '#a5422c', onPrimary: '#fff8f2', secondary: '#3f6246' }),
  hasMultiLanguageSystem: true,
  restrictedUrls: ['dessarine_restaurant_bookings'],
  zelmalConfig: dessarine,
};
