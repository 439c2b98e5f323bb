import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = { showImageHeader: true, activitiesId: 196 };
