/*
 * Sets gorvath's brand, sans heading font, colours, icons and switches, and carries its page tree
 * as zelmalConfig. The auth guard redirects to /log-in, the same path the sidebar uses after
 * logout.
 */
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { gorvath } from './zelmar-gorvath';

const picture = picturesOf('gorvath');

export const global: GlobalRecord = {
  ...brand('gorvath'),
  globalStyling: theme({ primary: '#37414a', secondary: '#9a4f12', tertiary: '#47705a', headingFont: SANS }),
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  useListPage: true,
  useOldFinalView: true,
  defaultFeedback: [8],
  customHeader: true,
  backButtonImage: picture('icon', 'back.svg'),
  homeButtonImage: picture('icon', 'home.svg'),
  vidazeduroWithoutLogin: true,
  zelmalConfig: gorvath,
};
