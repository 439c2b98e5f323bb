import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  homeview: 'scrollableView',
  presentationWidthAlignment: true,
  headerBtn: 'menu',
  backpage: '/landing/results',
  customHeaderContainer: true,
};
