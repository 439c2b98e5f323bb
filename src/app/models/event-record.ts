import type { BannerLink, ButtonLink } from './banner-link';
import type { EntityTag } from './facility-record';
import type { NumberOrText } from './number-or-text';

/** An event of the property. */
export interface EventRecord {
  readonly id?: NumberOrText;
  readonly title?: string;
  readonly place?: string;
  /** HTML */
  readonly description?: string;
  readonly details?: string;
  readonly workingHoursDescription?: string;
  readonly image?: string;
  /** Picture of a coming major event. */
  readonly majorEventImage?: string;
  readonly categoryName?: string;
  readonly categoryImage?: string;

  /** Start and end as date-time strings and as Unix seconds; the list of all events spells the end `endDate`. */
  readonly date?: string;
  readonly enddate?: string;
  readonly endDate?: string;
  readonly dateTimestamp?: number;
  readonly enddateTimestamp?: number;

  /** The featured event of its day. */
  readonly totd?: boolean | NumberOrText;
  readonly hotel_id?: NumberOrText;
  readonly lat?: NumberOrText;
  readonly lon?: NumberOrText;
  readonly price?: NumberOrText;
  readonly rsvp?: boolean | string;
  readonly entityTags?: readonly EntityTag[];

  /** The lists by day and of major events spell these two in lower case. */
  readonly bookingLinks?: readonly BannerLink[];
  readonly bookinglinks?: readonly BannerLink[];
  readonly buttonLinks?: readonly ButtonLink[];
  readonly buttonlinks?: readonly ButtonLink[];
}

/** Events of seven days: "1" is today. */
export type EventsByDay = Readonly<Record<string, readonly EventRecord[]>>;

export interface EventCategory {
  readonly events?: readonly EventRecord[];
}

/** An entry of the month calendar. */
export interface CalendarEventEntry {
  readonly id?: NumberOrText;
  readonly title: string;
  readonly startTime: Date;
  readonly endTime: Date;
  readonly date: Date;
  readonly allDay: boolean;
  readonly event: EventRecord;
}
