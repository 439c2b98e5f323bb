import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  groupAction: true,
  buttonsObjectBackground: true,
  customHeaderContainer: true,
};
