/*
 * Joins brand, colours, languages and page tree for Selvarin. The default feedback id 13 is the
 * feedback page of that tree.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { selvarin } from './zelmar-selvarin';

export const global: GlobalRecord = {
  ...brand('selvarin'),
  globalStyling: theme({ primary: '#24553a', secondary: '#8f5a10' }),
  secondaryForecastDays: 'all',
  availableTranslations: ['en', 'ru', 'kk'],
  hasMultiLanguageSystem: true,
  defaultFeedback: [13],
  zelmalConfig: selvarin,
};
