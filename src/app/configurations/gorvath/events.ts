/*
 * Shows gorvath's events as plain cards without gaps. The line is an inset shadow, which takes up
 * no layout space.
 */
import type { EventsRecord } from '../model';

export const events: EventsRecord = {
  eventsContainerStyle: { gap: '0', 'box-shadow': 'inset 0 -1px var(--app-line)' },
  menuItemClass: 'gorvathMenuItem',
  selectedMenuItemClass: 'gorvathSelectedMenuItem',
  plainCards: true,
};
