import type { EventsRecord } from '../model';

export const events: EventsRecord = { buttonLinkClassName: 'book-btn', buttonLinkFill: 'outline' };
