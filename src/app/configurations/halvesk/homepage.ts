import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonsSize: [12, 6, 6, 12, 6, 6] };
