/*
 * Shows four shared tab buttons in order; chat gets its own label after the spread, which replaces
 * any shared one.
 */
import type { TabsRecord } from '../model';
import { tabButtonsOf } from '../shared/tabs';

const { profile, chat, notifications, booking } = tabButtonsOf('tamsora');

export const tabs: TabsRecord = {
  cssClassName: 'raised wrapper',
  buttons: [profile, { ...chat, label: 'Chat.CHAT' }, notifications, booking],
};
