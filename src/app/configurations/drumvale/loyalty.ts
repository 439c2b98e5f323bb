/*
 * Hides both the list button and the create button in drumvale's loyalty section.
 */
import type { LoyaltyRecord } from '../model';

export const loyalty: LoyaltyRecord = { hideListButton: true, hideCreateButton: true };
