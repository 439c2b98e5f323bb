/*
 * Centres the event buttons and draws them as outlines with a minimum width.
 */
import type { EventsRecord } from '../model';

export const events: EventsRecord = {
  buttonsDivStyle: { 'justify-content': 'center' },
  buttonLinkClassName: 'book-btn',
  buttonLinkStyle: { 'min-width': '40%' },
  buttonLinkFill: 'outline',
};
