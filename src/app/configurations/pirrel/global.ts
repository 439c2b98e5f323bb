import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { pirrel } from './zelmar-pirrel';

export const global: GlobalRecord = {
  ...brand('pirrel'),
  logoWidth: '70%',
  secondaryForecastDays: 'later',
  availableTranslations: ['en', 'gr'],
  hasMultiLanguageSystem: true,
  zelmalConfig: pirrel,
  disableSidebar: true,
};
