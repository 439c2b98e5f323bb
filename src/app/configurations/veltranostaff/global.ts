/*
 * Joins the shared brand settings, a colour theme and the page trees of the hotels into one
 * record.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { veltranoStaff } from './zelmar-veltranostaff';

/**
 * Keys written below the brand spread win over equal keys that it brings.
 */
export const global: GlobalRecord = {
  ...brand('veltranostaff'),
  globalStyling: theme({ primary: '#3a3f47', secondary: '#7a2436', tertiary: '#5f6130', itemBorder: '#d5d8dc', headingFont: SANS }),
  logoWidth: '25%',
  hasLandingPage: true,
  zelmalConfig: veltranoStaff,
};
