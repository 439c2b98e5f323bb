import type { StaffAvailability } from '../../../models/appointment';
import { isRecord, parseJson, recordsOf, textOf } from '../../../models/records';
import { markOf, outcomeOf } from '../../../models/result-envelope';

/** What the date page hands to the slot page, as JSON text in the navigation's state. */
export interface HandOver {
  readonly id: string;
  readonly date: string;
  readonly timeslot?: readonly StaffAvailability[];
}

/** Mindbody's number 1 means a failure, and 0 none. The property's own back end may refuse with its usual mark, the text "0". */
export const isFailure = (reply: { readonly nor?: unknown } | null): boolean =>
  reply?.nor === 1 || reply?.nor === '0' || markOf(outcomeOf(reply)) === '0';

/** Reads the hand-over, keeping only the members of staff who can be booked; undefined if it is missing or unreadable. */
export const readHandOver = (text: unknown): Required<HandOver> | undefined => {
  const { id, date, timeslot } = parseJson<Partial<HandOver>>(text) ?? {};
  if (!id || !date) return undefined;
  const staff = recordsOf(timeslot)
    .filter(({ Staff, Location }) => isRecord(Staff) && isRecord(Location))
    .map((member) => ({ ...member, available: [member.available].flat().map(textOf).filter(Boolean) }));
  return { id, date, timeslot: staff.filter(({ available }) => available.length) };
};
