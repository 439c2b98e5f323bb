/*
 * Picks four of the shared tab buttons for the Brisquel tab bar.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

/**
 * Picked by name; the order comes from the buttons array.
 */
const { profile, booking, notifications, chat } = tabButtonsOf('brisquelhotel');

export const tabs: TabsRecord = { cssClassName: 'raised wrapper', buttons: [profile, booking, notifications, chat] };
