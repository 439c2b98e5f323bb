import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('pellathor'),
  globalStyling: theme({ primary: '#8a4a1f', secondary: '#2c5c4b' }),
  availableTranslations: ['en', 'de'],
  hasMultiLanguageSystem: true,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  defaultFeedback: [28],
  hideMyMessages: true,
  backButtonImage: picturesOf('pellathor')('icon', 'back.svg'),
};
