import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonsSize: [4, 4, 4, 4, 4, 4], headerBtn: 'menu' };
