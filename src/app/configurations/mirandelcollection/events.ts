import type { EventsRecord } from '../model';

export const events: EventsRecord = { plainCards: true };
