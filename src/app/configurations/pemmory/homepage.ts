import type { HomepageRecord } from '../model';

export const homepage: HomepageRecord = { buttonsSize: [12, 12, 12], homeRootEnableCaption: false };
