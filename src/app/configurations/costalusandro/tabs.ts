/*
 * Describes the tab bar of costalusandro, whose buttons differ between hotels 4 and 5. Call and
 * map are marked for hotel 4, the WhatsApp button for hotel 5 under the label Concierge, and
 * notifications names no hotel.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { call, notifications, map, whatsApp } = tabButtonsOf('costalusandro');

/**
 * The phone number is keyed by the hotel id that the call button lists. Offering that button to
 * hotel 5 would need a number under 5 as well.
 */
export const tabs: TabsRecord = {
  tabBarEnabled: true,
  tabBarColor: 'primary',
  showLabels: true,
  tabBarSryle: { 'min-height': '72px', 'margin-top': '-15px', 'border-radius': '15px 15px 0 0' },
  labelStyle: { '--label': '0.5625rem', '--letter': '0.75', 'font-weight': '700', 'text-transform': 'uppercase', 'min-width': '40px' },
  specificHotelButtonsAction: true,
  buttons: [
    { ...call, hotelIds: [4] },
    { ...whatsApp, label: 'Concierge', hotelIds: [5] },
    { ...notifications, notificationBadge: false },
    { ...map, hotelIds: [4] },
  ],
  onCallNumber: { 4: '+34 950 555 014' },
};
