/*
 * Lays theme, feedback, calendar actions and page tree over the brand values. Feedback id 28 also
 * stands in the page tree's menu.
 */
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { SANS, theme } from '../shared/theme';
import { vazerEduz } from './zelmar-vazereduz';

export const global: GlobalRecord = {
  ...brand('vazereduz'),
  globalStyling: theme({ primary: '#34398c', secondary: '#b2452c', headingFont: SANS }),
  defaultFeedback: [28],
  calendarActions: { events: true, spa: false },
  zelmalConfig: vazerEduz,
};
