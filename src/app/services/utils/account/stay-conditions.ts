import type { ProfileMenuCondition, StayCondition } from '../../../configurations/model';

/** What a condition reads of the guest's login; the days are "yyyy-MM-dd". */
export interface StayDates {
  readonly checkin?: string;
  readonly checkout?: string;
}

type Test = (guest: StayDates | null, now: number) => boolean;

const hasStay: Test = (guest) => !!guest?.checkin && !!guest.checkout;
/** Each day stands for its first moment in UTC, so the day of departure is no longer within the stay. */
const isStaying: Test = (guest, now) => Date.parse(guest?.checkin ?? '') <= now && now <= Date.parse(guest?.checkout ?? '');

const CONDITIONS: Readonly<Record<StayCondition | ProfileMenuCondition, Test>> = {
  loggedInWithStayDates: hasStay,
  notLoggedInOrNoStayDates: (guest, now) => !hasStay(guest, now),
  withinStayDates: isStaying,
  outsideStayDates: (guest, now) => hasStay(guest, now) && !isStaying(guest, now),
  hasCheckInDate: (guest) => !!guest?.checkin,
};

/** Whether an entry shows for this guest now; without a condition it always does, with an unknown one never. */
export const conditionHolds = (condition: keyof typeof CONDITIONS | undefined, guest: StayDates | null, now = Date.now()): boolean =>
  !condition || !!CONDITIONS[condition]?.(guest, now);
