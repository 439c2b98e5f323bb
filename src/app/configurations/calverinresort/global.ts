/*
 * Collects the app-wide settings of calverinresort: brand, colours, redirect paths, page switches
 * and header icons. The keys written after the brand spread win over any of the same name inside
 * it.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

const picture = picturesOf('calverinresort');

export const global: GlobalRecord = {
  ...brand('calverinresort'),
  globalStyling: theme({ primary: '#0e5a6b', secondary: '#8a5a2b' }),
  authGuardRedirectPath: '/log-in',
  redirectAfterLogout: '/tabs/home',
  useListPage: true,
  useNewFinalView: true,
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
};
