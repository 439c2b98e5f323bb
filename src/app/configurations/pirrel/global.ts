import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';

export const global: GlobalRecord = {
  ...brand('pirrel'),
  logoWidth: '70%',
  availableTranslations: ['en', 'gr'],
  hasMultiLanguageSystem: true,
  disableSidebar: true,
};
