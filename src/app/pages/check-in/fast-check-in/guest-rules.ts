import { differenceInYears } from 'date-fns';
import type { CheckInFormFields, CheckInGuest, FastCheckInReservation } from '../../../models/check-in/fast-check-in';
import { readMoment } from '../../../services/utils/format/days';
import { blankRecord, without } from '../party/party';

/** A booking has these in forms of its own, so the guest enters them anew. */
const NOT_TAKEN_OVER = ['countryCode', 'nationalityCode', 'birthday'];
const ADULT_AGE = 18;

export const newGuest = (map: CheckInFormFields, party: readonly CheckInGuest[]): CheckInGuest => ({
  ...blankRecord(Object.keys(map)),
  isMaster: !party.length,
  valid: false,
  guestID: null,
});

/** Turns the guests of a booking into records, lead guests first. The back end expects `guestId` here, and `guestID` on added guests. */
export const takeOver = (
  entries: readonly CheckInGuest[],
  map: CheckInFormFields,
  isComplete: (guest: CheckInGuest) => boolean,
): CheckInGuest[] =>
  entries
    .map((entry) => {
      const taken = (key: string) => (!NOT_TAKEN_OVER.includes(key) && entry[key]) || null;
      const record = Object.fromEntries(Object.keys(map).map((key) => [key, taken(key)]));
      return { ...record, isMaster: taken('isMaster') ?? false, guestId: taken('guestID'), valid: isComplete(record) };
    })
    .sort((a, b) => Number(!!b.isMaster) - Number(!!a.isMaster));

export const withoutTakenOver = (party: readonly CheckInGuest[]): readonly CheckInGuest[] => without(party, (guest) => 'guestId' in guest);

export const isMinor = (birthday: unknown, today = new Date()): boolean => {
  const born = typeof birthday === 'string' && readMoment(birthday);
  return !!born && differenceInYears(today, born) < ADULT_AGE;
};

/** Whether the party is as large as the booking. A booking that names no adults sets no limit. */
export const isPartyFull = (size: number, { people, children }: FastCheckInReservation = {}): boolean =>
  Number(people) > 0 && size >= Number(people) + (Number(children) || 0);
