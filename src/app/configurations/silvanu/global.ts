/*
 * Joins the brand values, theme colours, redirects and page tree of the property into one record.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';
import { silvanu } from './zelmar-silvanu';

/**
 * The theme gets no text colours here, so '#fff' is filled in for both primary and secondary.
 */
export const global: GlobalRecord = {
  ...brand('silvanu'),
  globalStyling: theme({ primary: '#1f4a3a', secondary: '#7b5a3a' }),
  authGuardRedirectPath: '/log-in',
  redirectAfterLogout: '/tabs/home',
  hideMyMessages: true,
  hideGdprPreferences: true,
  zelmalConfig: silvanu,
};
