/*
 * Runs the booking providers without a back end: hand-made records go through `entries`, each
 * entry that remains through `card`, and `cancel.isAllowed` is asked about the same entry. No
 * request is sent, and a small table of texts stands in for the translations. The first table of
 * cases looks at single records, the second at which entries stay and in what order. The last test
 * feeds malformed values to the providers and looks for traces of them in the finished cards.
 */
import { addDays } from 'date-fns';
import { recordsOf } from '../../../models/records';
import { dayText } from '../../../services/utils/format/days';
import { mindbody, morvayne, timeSlots, vidaZeduro } from './activities';
import type { Provider } from './provider';
import { HUB_PROVIDERS } from './providers.service';
import { requests } from './requests';
import { aleno, didoraz, iHost, restaurantHistory } from './restaurants';

/** Knows the texts of two statuses and of one service. */
const TEXTS: Readonly<Record<string, string>> = {
  'MyBookings.IHost.CheckedIn(Partial)': 'Partly seated',
  'MyBookings.VidaZeduro.No show': 'Missed',
  'Services.Laundry': 'Wäsche',
};
/**
 * A key without a text comes back as itself unless the caller gives a fallback, so a case can
 * expect 'MyBookings.Rejected' and thereby check which key the provider chose.
 */
const text = (key: string, fallback = key) => TEXTS[key] ?? fallback;

/**
 * A record that `entries` drops yields no card at all. A provider without `cancel` counts as one
 * that doesn't allow cancelling.
 */
const shown = (provider: Provider, records: readonly object[]) =>
  provider.entries(records).map((entry) => ({ ...provider.card(entry, text), canCancel: !!provider.cancel?.isAllowed(entry) }));

/**
 * Counted from today, so that the cases about past and coming days hold on whatever day the tests
 * run.
 */
const day = (offset: number) => dayText(addDays(new Date(), offset));
/**
 * The offset is there on purpose: the card is expected to show 20:00 as written, not the hour in
 * the time zone of the machine.
 */
const table = (reservationsStatus: string) => ({ reservationDetails: { reservationsStatus, arrivalTime: '2030-05-01T20:00:00+03:00' } });
const activity = (name: string) => ({ bookings: [{ id: 1, date: '02-03-2024', time: '18:30:00', flag: { name } }] });
/**
 * Makes one slot for each offset: `slots('confirmed', -1, 0)` is a booking with a slot yesterday
 * and one today, which can still be cancelled.
 */
const slots = (booking_status: string, ...days: number[]) => ({
  booking_id: 1,
  booking_status,
  slots: days.map((offset) => ({ booking_date: day(offset) })),
});

describe('The providers', () => {
  // One test stores a language, which would otherwise carry over into the tests after it.
  afterEach(() => localStorage.clear());

  // A case names only the fields that matter to it, as `toMatchObject` ignores the others.
  // 'constructor' is a property that plain objects inherit, so a careless lookup by status name
  // would find something for it.
  it.each<[string, Provider, object, object]>([
    ['a rejected request', requests, { status: 3 }, { status: { kind: 'cancelled', text: 'MyBookings.Rejected' } }],
    [
      'an unread request',
      requests,
      { status: '', executedAt: '2030-05-01 20:00:59' },
      { time: '2030-05-01 20:00', status: { kind: 'unread' } },
    ],
    ['a request of unknown status', requests, { status: 5, statusName: 'Later' }, { status: { kind: undefined, text: 'Later' } }],
    ['an aleno table of unknown status', aleno, { reservationId: 1, status: 'cancelled' }, { status: undefined, canCancel: false }],
    [
      'a seated party',
      iHost,
      table('CheckedIn(Partial)'),
      { time: '2030-05-01T20:00', status: { text: 'Partly seated' }, canCancel: true },
    ],
    ['a party that has left', iHost, table('CheckedOut'), { status: { kind: 'accepted' }, canCancel: false }],
    ['an unknown iHost status', iHost, table('constructor'), { status: { kind: undefined, text: 'constructor' }, canCancel: true }],
    ['a missed activity', vidaZeduro, activity('No show'), { time: '02-03-2024 18:30', status: { text: 'Missed' }, canCancel: true }],
    ['a cancelled activity', vidaZeduro, activity('Cancelled'), { status: { kind: 'cancelled' }, canCancel: false }],
    ['an appointment', mindbody, { StartDateTime: '2024-03-07T09:05:00' }, { time: '7/3/24 09:05' }],
    ['slots that end today', timeSlots, slots('confirmed', -1, 0), { canCancel: true }],
    ['slots that are over', timeSlots, slots('confirmed', -2, -1), { canCancel: false }],
    ['cancelled slots to come', timeSlots, slots('cancelled', 1), { badge: { kind: 'cancelled' }, canCancel: false }],
    ['a status in another letter case', restaurantHistory, { id: 1, status: 'Pending' }, { badge: { kind: undefined }, canCancel: false }],
    ['a table that is over', didoraz, { id: 1, status: 1, reservationDateTime: `${day(-1)}T20:00:00` }, { canCancel: false }],
    ['a table to come', didoraz, { id: 1, status: 1, reservationDateTime: `${day(1)}T20:00:00` }, { canCancel: true }],
  ])('show %s', (_what, provider, record, card) => {
    // The expected array has one item, so the test also fails if the provider filters the record
    // out.
    expect(shown(provider, [record])).toMatchObject([card]);
  });

  // An unreadable day such as 'soon' goes last. The bookings of one VidaZeduro record stay
  // together, so 20-12-2024 follows 15-01-2024 of its own record although it is the latest day.
  // For Morvayne the record with status 0 drops out, while '1' as text counts like the number.
  it.each<[string, Provider, object[], string[]]>([
    [
      'aleno',
      aleno,
      ['2025-03-01', 'soon', '2025-05-01', '2025-04-01'].map((selectedDate) => ({ selectedDate })),
      ['2025-05-01', '2025-04-01', '2025-03-01', 'soon'],
    ],
    [
      'VidaZeduro',
      vidaZeduro,
      [{ bookings: [{ date: '15-01-2024' }, { date: '20-12-2024' }] }, { bookings: [] }, { bookings: [{ date: '02-03-2024' }] }],
      ['02-03-2024 ', '15-01-2024 ', '20-12-2024 '],
    ],
    [
      'Morvayne',
      morvayne,
      [1, 0, '1'].map((status, i) => ({ status, rdate: 1717236000 + i * 60 })),
      ['01/06/2024 10:00', '01/06/2024 10:02'],
    ],
  ])('list and order the entries of %s', (_name, provider, records, times) => {
    expect(shown(provider, records).map(({ time }) => time)).toEqual(times);
  });

  it('show the day of a restaurant booking, not the day on which it was made', () => {
    // The three moments differ in day or hour, so a mix-up of the fields would show in the result.
    const [card] = shown(restaurantHistory, [{ created: '2025-03-01T09:00', dt: '2025-03-05T19:00', dt_to: '2025-03-05T21:00' }]);
    expect(card?.rows?.slice(0, 2).map(([, value]) => value)).toEqual(['05/03/2025', '19:00 - 21:00']);
  });

  it.each([
    ['en', 'Laundry Villa'],
    ['de', 'Wäsche Villa'],
  ])('title a request in "%s"', (language, title) => {
    // The provider asks for the language while it builds a card, so this has to come before
    // `shown`.
    localStorage.setItem('language', language);
    expect(shown(requests, [{ titleOnly: 'Laundry', faculty: 'Villa' }])).toMatchObject([{ title }]);
  });

  it.each([...HUB_PROVIDERS, didoraz].map((provider) => [provider.route, provider] as const))(
    'survive odd records in %s',
    (_route, provider) => {
      const fields = ['status', 'rdate', 'bookings', 'slots', 'reservationDetails', 'product', 'Staff', 'dt', 'executedAt', 'selectedDate'];
      // 1e30 lies beyond the range of a JavaScript date, and `{ toString: 1 }` throws when
      // converted to a string. The fixed status 1 comes after the odd fields and replaces the odd
      // status, without which didoraz would drop these records before building a card.
      const odd = [null, 1, 'x', 1e30, [null, {}], { toString: 1 }].map((value) => ({
        ...Object.fromEntries(fields.map((field) => [field, value])),
        status: 1,
        reservationDateTime: value,
      }));
      const cards = shown(provider, recordsOf([{}, [], null, 5, ...odd] as object[]));
      // JSON leaves out properties that are undefined, so a card without a status passes. It
      // writes null for NaN and for an undefined array item, so those are caught too.
      expect(JSON.stringify(cards)).not.toMatch(/undefined|null|NaN|\[object/);
    },
  );
});
