/*
 * Joins the demo property's brand, theme, redirects and feature flags, with the side bar disabled.
 * Headings use the shared sans-serif font, and text on primary and secondary stays white.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('stayvane-demo'),
  globalStyling: theme({ primary: '#2d3a6e', secondary: '#b0472b', tertiary: '#2a7f78', headingFont: SANS }),
  hotelId: 4,
  versionCheck: true,
  authGuardRedirectPath: '/log-in',
  redirectAfterLogout: '/tabs/home',
  disableSidebar: true,
  useListPage: true,
  fetchReservationIfNotActive: true,
};
