import type { ListPageRecord } from '../model';

export const listPage: ListPageRecord = {
  showImageHeader: true,
  getGroupImage: true,
  activitiesId: 307,
  hideBackButtonIds: [307],
  showBookingsButton: true,
  reservationsNavigateKey: 'FACILITY',
  showResultsCount: true,
};
