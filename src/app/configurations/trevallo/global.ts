/*
 * Spreads the shared brand values first, so that the theme, localized logos, languages and page
 * tree set after them win over same-named keys.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { trevallo } from './zelmar-trevallo';

export const global: GlobalRecord = {
  ...brand('trevallo'),
  globalStyling: theme({ primary: '#6a32a8', secondary: '#0b6b66', headingFont: SANS }),
  localizedLogo: { en: 'logo-badge.svg', gr: 'logo-badge-gr.svg' },
  logoWidth: '90%',
  availableTranslations: ['en', 'gr'],
  hasMultiLanguageSystem: true,
  zelmalConfig: trevallo,
};
