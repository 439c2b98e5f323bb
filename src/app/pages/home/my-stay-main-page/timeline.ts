import { addDays } from 'date-fns';
import type { GlobalRecord } from '../../../configurations/model';
import type { UserInfo } from '../../../models/login';
import type { ReservationEvent, ReservationEventsRequest } from '../../../models/reservation-event';
import { dayText, dayWithin, defaultDay } from '../../../services/utils/format/days';

interface Days {
  readonly startDate: string;
  readonly endDate: string;
}

/** The selected view and day. */
export interface Choice {
  readonly type?: string | null;
  readonly date?: string | null;
}

export interface Timeline {
  /** "ITINERARY", the guest's own bookings; "TODAY" or "WEEK", the property's programme of a day. */
  readonly view: string;
  /** The selectable days, if the view has a day selector. */
  readonly days?: Days;
  readonly request: ReservationEventsRequest;
}

type Guest = Pick<UserInfo, 'checkin' | 'checkout' | 'reservationId'> | null;

/** Returns the view to show and its back-end request. A guest without a stay sees the week. */
export const timeline = (guest: Guest, { type, date }: Choice, now: Date, customWeek: GlobalRecord['customWeek']): Timeline => {
  const today = dayText(now);
  const week = customWeek ?? { startDate: today, endDate: dayText(addDays(now, 6)) };
  const ofWeek = {
    view: 'WEEK',
    days: week,
    request: { type: 'TODAY', date: dayWithin(date, week.startDate, week.endDate) ?? week.startDate },
  } as const;
  if (!guest?.checkin || !guest.checkout) return ofWeek;

  const { checkin, checkout, reservationId: resId } = guest;
  const view = type || 'ITINERARY';
  if (view === 'WEEK') return { ...ofWeek, request: { ...ofWeek.request, resId } };
  if (view !== 'ITINERARY') return { view, request: { type: view, date: (view !== 'TODAY' && date) || today, resId } };

  return {
    view,
    days: { startDate: checkin, endDate: checkout },
    request: { type: view, date: dayWithin(date, checkin, checkout) ?? defaultDay(checkin, checkout, now), resId },
  };
};

/** The first entry that isn't over yet, or -1. */
export const firstToCome = (events: readonly ReservationEvent[], now: number): number =>
  events.findIndex(({ endDateTimestamp }) => endDateTimestamp !== undefined && endDateTimestamp * 1000 > now);
