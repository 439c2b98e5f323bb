import type { StaffAvailability } from '../../../models/appointment';
import { isRecord, parseJson, recordsOf, textOf } from '../../../models/records';

/** What the date page hands to the slot page, as JSON text in the navigation's state. */
export interface HandOver {
  readonly id: string;
  readonly date: string;
  readonly timeslot?: readonly StaffAvailability[];
}

/** Reads the hand-over, keeping only the members of staff who can be booked; undefined if it is missing or unreadable. */
export const readHandOver = (text: unknown): Required<HandOver> | undefined => {
  const { id, date, timeslot } = parseJson<Partial<HandOver>>(text) ?? {};
  if (!id || !date) return undefined;
  const staff = recordsOf(timeslot)
    .filter(({ Staff, Location }) => isRecord(Staff) && isRecord(Location))
    .map((member) => ({ ...member, available: [member.available].flat().map(textOf).filter(Boolean) }));
  return { id, date, timeslot: staff.filter(({ available }) => available.length) };
};
