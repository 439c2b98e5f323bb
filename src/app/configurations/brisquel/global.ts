/*
 * Gathers the app-wide settings of Brisquel: brand, colours, languages, feature switches and the
 * page tree.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { brisquel } from './zelmar-brisquel';

/**
 * The brand values come first, so the settings below win where names coincide. The two
 * translations are the languages that the tree in zelmar-brisquel.ts is built for.
 */
export const global: GlobalRecord = {
  ...brand('brisquelhotel'),
  globalStyling: theme({ primary: '#2f4a5c', onPrimary: '#f8fbfc', secondary: '#8a4466', tertiary: '#7a6210' }),
  secondaryForecastDays: 'all',
  availableTranslations: ['en', 'fr'],
  hasMultiLanguageSystem: true,
  versionCheck: true,
  useListPage: true,
  useNewFinalView: true,
  backButtonImage: picturesOf('brisquelhotel')('icon', 'back.svg'),
  zelmalConfig: brisquel,
};
