import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = {
  homeview: 'genericView',
  buttonsSize: [12, 12, 12, 12, 12, 12, 12, 12],
  headerBtn: 'menu',
};
