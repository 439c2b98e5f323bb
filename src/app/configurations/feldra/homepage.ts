import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonsSize: [6, 6, 6, 6, 6, 6], headerBtn: 'menu', menuSlot: 'start' };
