import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonsSize: [4.3, 3.4, 4.3, 3.6, 4.8, 3.6], headerBtn: 'menu' };
