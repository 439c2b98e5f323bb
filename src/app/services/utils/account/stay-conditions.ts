import type { ProfileMenuCondition, StayCondition } from '../../../configurations/model';

/** The login's stay dates that the conditions read, as "yyyy-MM-dd". */
export interface StayDates {
  readonly checkin?: string;
  readonly checkout?: string;
}

type Test = (guest: StayDates | null, now: number) => boolean;

const hasStay: Test = (guest) => !!guest?.checkin && !!guest.checkout;
/** Dates parse as midnight UTC, so the day of departure is outside the stay. */
const isStaying: Test = (guest, now) => Date.parse(guest?.checkin ?? '') <= now && now <= Date.parse(guest?.checkout ?? '');

const CONDITIONS: Readonly<Record<StayCondition | ProfileMenuCondition, Test>> = {
  loggedInWithStayDates: hasStay,
  notLoggedInOrNoStayDates: (guest, now) => !hasStay(guest, now),
  withinStayDates: isStaying,
  outsideStayDates: (guest, now) => hasStay(guest, now) && !isStaying(guest, now),
  hasCheckInDate: (guest) => !!guest?.checkin,
};

/** Whether an entry is visible to this guest now: always without a condition, never with an unknown one. */
export const conditionHolds = (condition: keyof typeof CONDITIONS | undefined, guest: StayDates | null, now = Date.now()): boolean =>
  !condition || !!CONDITIONS[condition]?.(guest, now);
