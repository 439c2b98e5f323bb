import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonSizeSpecificHotelId: { 1: [6, 6, 6, 6, 6, 6], 3: [6, 6, 6, 6] }, headerBtn: 'menu' };
