/*
 * Holds the app-wide settings of derwyn, including the landing page. Property 1 has a theme of its
 * own; property 2 has no entry.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

export const global: GlobalRecord = {
  ...brand('derwyn'),
  globalStyling: theme({ primary: '#2f5233' }),
  globalStylingPerHotel: { 1: theme({ primary: '#3b4d6b' }) },
  hasLandingPage: true,
  defaultFeedback: [48, 69],
};
