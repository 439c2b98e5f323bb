/*
 * Shows two tab buttons without labels, on a bar that depends on the hotel.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, notifications } = tabButtonsOf('toldevin');

/**
 * The bar is off for hotel 3, whose page tree defines no tabs.
 */
export const tabs: TabsRecord = {
  imgStyle: { height: '28px', 'margin-bottom': '4px' },
  tabBarEnabledSpecificHotelId: { 1: true, 3: false },
  showLabels: false,
  specificHotelButtonsAction: true,
  buttons: [profile, notifications],
};
