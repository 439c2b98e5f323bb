/*
 * Picks four of the shared tab buttons for the Brannock tab bar.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

/**
 * Picked by name; the order comes from the buttons array.
 */
const { profile, chat, notifications, loyalty } = tabButtonsOf('brannock');

export const tabs: TabsRecord = { cssClassName: 'raised wrapper', buttons: [profile, chat, notifications, loyalty] };
