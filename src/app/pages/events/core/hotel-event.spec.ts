import { de, enUS } from 'date-fns/locale';
import type { EventRecord } from '../../../models/event-record';
import { durationOf, readEvent, readEvents, weekOf } from './hotel-event';

const at = (id: number, time: string, totd?: boolean): EventRecord => ({ id, date: `2030-05-01 ${time}`, totd });

describe('weekOf', () => {
  it.each<[string, EventRecord[], string]>([
    ['its earliest event', [at(1, '12:00'), at(2, '09:00'), at(3, '09:00')], '2'],
    ['a featured event, though it is later', [at(1, '09:00'), at(2, '20:00', true)], '2'],
    ['the first of two featured events', [at(1, '20:00', true), at(2, '09:00', true)], '1'],
  ])('shows for a day %s', (_case, events, id) => {
    expect(weekOf({ 1: events })).toMatchObject([{ day: '1', event: { id }, hasMore: true }]);
  });

  it('keeps each day’s own number when others are empty, broken or missing', () => {
    expect(weekOf({ 1: [], 2: null as never, 5: [at(7, '10:00')] })).toMatchObject([{ day: '5', event: { id: '7' }, hasMore: false }]);
  });
});

describe('readEvents', () => {
  it('tells events apart whose ids repeat or are missing', () => {
    const ids = readEvents([{ id: 4 }, { id: '4' }, {}, null as never, {}]).map(({ id }) => id);
    expect(ids[0]).toBe('4');
    expect(new Set(ids.filter(Boolean)).size).toBe(4);
  });

  it.each([
    { enddate: 'end', bookinglinks: [{ name: 'a' }], buttonlinks: [{ name: 'b' }] },
    { endDate: 'end', bookingLinks: [{ name: 'a' }], buttonLinks: [{ name: 'b' }] },
  ])('reads both spellings: %o', (record) => {
    expect(readEvent(record)).toMatchObject({ endDate: 'end', bookingLinks: [{ name: 'a' }], buttonLinks: [{ name: 'b' }] });
  });

  it.each([{ lat: 0, lon: 25 }, { lat: '', lon: 25 }, { lat: 35 }, { lat: 35, lon: '0' }, { lat: 35, lon: 'east' }])(
    'finds no position in %o',
    (record) => {
      expect(readEvent(record).position).toBeUndefined();
    },
  );
});

it.each([
  ['2030-05-01 11:30:00', enUS, '1 hour, 30 minutes'],
  ['2030-05-02 10:00:00', de, '1 Tag'],
  ['2030-05-01 10:00:00', enUS, '0 seconds'],
  ['2030-05-01 09:00:00', enUS, ''],
  ['', enUS, ''],
])('an event from ten until "%s" has its duration in words', (endDate, locale, words) => {
  expect(durationOf({ date: '2030-05-01 10:00:00', endDate }, locale)).toBe(words);
});
