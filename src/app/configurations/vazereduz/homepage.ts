import type { HomepageRecord } from '../model';
import { columnHome } from '../shared/columns';

export const homepage: HomepageRecord = { ...columnHome, homeRootEnableCaption: false };
