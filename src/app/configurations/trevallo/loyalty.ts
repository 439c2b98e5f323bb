/*
 * Takes the first two shared history tabs and gives each half the width, so the pair fills the
 * row.
 */
import type { LoyaltyRecord } from '../model';
import { historyTabs } from '../shared/loyalty';

export const loyalty: LoyaltyRecord = {
  hasAutoRegister: true,
  hideListButton: true,
  hideCreateButton: true,
  hideInfoContainer: true,
  showLoyaltyNumber: true,
  historyMenuItems: historyTabs.slice(0, 2),
  historyMenuItemStyle: { width: '50%', 'text-align': 'center' },
};
