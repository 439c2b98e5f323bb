import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { mirandel } from './zelmar-mirandelcollection';

export const global: GlobalRecord = {
  ...brand('mirandelCollection'),
  globalStyling: theme({ primary: '#8b3f5d', onPrimary: '#fff8f5', secondary: '#2f5f6d', onSecondary: '#fff8f5', tertiary: '#84611a' }),
  hotelId: 2,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  defaultFeedback: [119],
  hideMyMessages: true,
  vidazeduroWithoutLogin: true,
  zelmalConfig: mirandel,
};
