import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('gorvath'),
  globalStyling: theme({ primary: '#37414a', secondary: '#9a4f12', tertiary: '#47705a', headingFont: SANS }),
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  useListPage: true,
  useOldFinalView: true,
  defaultFeedback: [8],
  customHeader: true,
  vidazeduroWithoutLogin: true,
};
