/*
 * Pins down which view, selectable days and back-end request `timeline` gives for different guests
 * and choices, and where `firstToCome` draws its line. The table cases share one fixed clock and
 * two sample stays, one current and one still ahead, so no result depends on the day the tests
 * run.
 */
import { type Choice, firstToCome, timeline } from './timeline';

/**
 * Months count from 0, so this is noon on 10 May 2030, local time.
 */
const now = new Date(2030, 4, 10, 12);
/**
 * Today and the six days after it, both ends included: 10 + 6 = 16.
 */
const week = { startDate: '2030-05-10', endDate: '2030-05-16' };
const stay = (checkin: string, checkout: string) => ({ checkin, checkout, reservationId: 7 });
/**
 * Leaves on the very day of `now`, which still counts as a day of the stay.
 */
const present = stay('2030-05-08', '2030-05-10');
const coming = stay('2030-06-01', '2030-06-08');

describe('timeline', () => {
  // A chosen day counts only inside the range of its view. 9 May lies outside 1 to 8 June, so the
  // request falls back to 1 June.
  it.each<[string, Parameters<typeof timeline>[0], Choice, view: string, days: object | undefined, type: string, date: string]>([
    ['who is here', present, {}, 'ITINERARY', { startDate: '2030-05-08', endDate: '2030-05-10' }, 'ITINERARY', '2030-05-10'],
    ['who comes later', coming, {}, 'ITINERARY', { startDate: '2030-06-01', endDate: '2030-06-08' }, 'ITINERARY', '2030-06-01'],
    ['who has chosen a day', coming, { date: '2030-06-03' }, 'ITINERARY', expect.anything(), 'ITINERARY', '2030-06-03'],
    ['whose chosen day belongs to another stay', coming, { date: '2030-05-09' }, 'ITINERARY', expect.anything(), 'ITINERARY', '2030-06-01'],
    ['who asks for the week', present, { type: 'WEEK' }, 'WEEK', week, 'TODAY', '2030-05-10'],
    ['who asks for a day of the week', present, { type: 'WEEK', date: '2030-05-12' }, 'WEEK', week, 'TODAY', '2030-05-12'],
    ['who comes to the week from a day of the stay', present, { type: 'WEEK', date: '2030-05-08' }, 'WEEK', week, 'TODAY', '2030-05-10'],
    ['who asks for today', present, { type: 'TODAY' }, 'TODAY', undefined, 'TODAY', '2030-05-10'],
    ['who has no stay', null, { type: 'ITINERARY' }, 'WEEK', week, 'TODAY', '2030-05-10'],
    ['who has no departure', { checkin: '2030-05-08' }, {}, 'WEEK', week, 'TODAY', '2030-05-10'],
  ])('serves a guest %s', (_who, guest, choice, view, days, type, date) => {
    const shown = timeline(guest, choice, now, undefined);
    // `resId` is expected only with a departure, so a guest with just an arrival gets the same
    // request as one without a stay.
    expect(shown).toEqual({ view, ...(days && { days }), request: { type, date, ...(guest?.checkout && { resId: 7 }) } });
  });

  it('shows the week that the property has fixed, from its first day', () => {
    const fixed = { startDate: '2030-07-01', endDate: '2030-07-04' };
    expect(timeline(null, {}, now, fixed)).toMatchObject({ days: fixed, request: { date: '2030-07-01' } });
  });
});

// Ends are in seconds and the clock is in milliseconds: at 15,000 the end at 10 is over, the one
// at 20 is not, and an entry without an end is passed over, which gives index 2.
it('draws the line before the first event that is not over', () => {
  const ending = (...seconds: (number | undefined)[]) => seconds.map((endDateTimestamp) => ({ endDateTimestamp }));
  expect(firstToCome(ending(10, undefined, 20, 30), 15_000)).toBe(2);
  expect(firstToCome(ending(10, undefined), 15_000)).toBe(-1);
});
