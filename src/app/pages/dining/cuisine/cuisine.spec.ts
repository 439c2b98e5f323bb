import { firstValueFrom, of } from 'rxjs';
import type { CuisineRecord } from '../../../configurations/model';
import type { ReservationsService } from '../../../services/api/reservations.service';
import { isAtLimit, isBeforeStay } from './arrival-limit';
import { didoraz, type EngineContext, iHost, type TableEngine } from './engines';
import { onDay, type TableBooking } from './table-booking';
import { readTagGroups, tickedTags, toggleTag } from './tags';

const booking: TableBooking = { source: 'form', restaurant: 'Kumo', restaurantId: '12', guests: 4, time: '18:00', ...onDay('2030-05-01') };

/** A context whose client answers every search with `offer`. */
const contextOf = (offer: unknown, config: CuisineRecord = {}, rest: Partial<EngineContext> = {}, voucher: object = {}) => {
  const search = () => vi.fn(() => of(offer));
  const api = {
    fetchVoucher: () => of(voucher),
    fetchRestaurantsAvailability: search(),
    fetchRestaurantsAvailabilityWithVoucher: search(),
    fetchIhostAvailability: search(),
    restaurantReservation: vi.fn(),
    ihostRestaurantReservation: vi.fn(),
  };
  const context = {
    api: api as unknown as ReservationsService,
    config,
    language: 'de',
    reservationId: 7,
    loggedInWithRoom: false,
    ...rest,
  };
  return { api, context };
};

const entry = (areaId: number, seats: Record<string, number>) => ({
  restaurantId: 12,
  areaId,
  sittings: Object.entries(seats).map(([time, availableGuests]) => ({ dateTimeFrom: `2030-05-01T${time}:00`, availableGuests })),
});

describe('Didoraz', () => {
  it('offers each time that seats the party once, in order, with the first entry that has it', async () => {
    const { context } = contextOf([entry(1, { '20:00': 4, '19:00': 3 }), null, entry(2, { '20:00': 9, '19:00': 4, '21:00': 0 })]);
    const { tables } = await firstValueFrom(didoraz.loadOffer(booking, context));
    expect(tables.map(({ time, ref }) => `${time} in ${ref.entry.areaId}`)).toEqual(['19:00 in 2', '20:00 in 1']);
  });

  it.each([
    [[], true],
    [null, false],
    [[entry(1, { '20:00': 4 })], false],
  ])('after the reply %j suggests the quick finder: %s', async (reply, suggests) => {
    const { context } = contextOf(reply, { quickBookPopup: true });
    expect((await firstValueFrom(didoraz.loadOffer(booking, context))).suggestsFinder).toBe(suggests);
  });

  const both = { fetchVoucherBeforeAvailability: true, useVoucherOnResId: true };
  const none = { msg: 'Roomreservation not found.' };
  it.each([
    ['no switch', {}, true, { voucher: 55 }, false, 7],
    ['both switches, by room', both, true, { voucher: 55 }, true, '55'],
    ['both switches, by room, without a voucher', both, true, none, false, 7],
    ['both switches, by name', both, false, { voucher: 55 }, false, undefined],
    ['both switches, by name, without a voucher', both, false, none, false, 7],
    ['the search switch, by room', { fetchVoucherBeforeAvailability: true }, true, { voucher: '55' }, true, 55],
    ['the search switch, by name', { fetchVoucherBeforeAvailability: true }, false, { voucher: 55 }, false, 7],
    ['the id switch, by room', { useVoucherOnResId: true }, true, { voucher: 55 }, false, '55'],
  ])('names the stay with %s', async (_case, config, loggedInWithRoom, voucher, searchesByVoucher, id) => {
    const { api, context } = contextOf([entry(1, { '20:00': 4 })], config, { loggedInWithRoom }, voucher);
    const { tables } = await firstValueFrom(didoraz.loadOffer(booking, context));
    expect(api.fetchRestaurantsAvailabilityWithVoucher).toHaveBeenCalledTimes(Number(searchesByVoucher));
    expect(tables[0]?.ref.resortReservationId).toBe(id);
  });

  it.each(['NO', undefined])('sends the room %s as not assigned', (roomNumber) => {
    const { api, context } = contextOf([], {}, { roomNumber });
    didoraz.reserve({ time: '20:00', ref: { entry: entry(1, {}) } }, booking, context);
    expect(api.restaurantReservation.mock.lastCall).toMatchObject([{ roomNumber: 'NOT_ASGNED' }]);
  });
});

describe('iHost', () => {
  const slots = [{ time: '21:00', available: true }, { time: '20:00' }, { time: '19:00', available: true }];
  const locations = [
    { id: 1, name: '{"en":"Kitchen"}', hidden: true, slots: [{ time: '22:00', available: true }] },
    { id: 2, name: '{"en":"Counter","de":"Tresen"}', slots },
    { id: 3, name: '{"en":"Garden"}', slots: [{ time: '20:00' }] },
    { id: 4, name: 'Roof', slots },
    { id: 5, name: 'Cellar', slots: [] },
  ];

  it('offers the visible locations that have slots, named in the guest’s language', async () => {
    const offer = await firstValueFrom(iHost.loadOffer(booking, contextOf(locations).context));
    expect(offer.locations?.map(({ locLabel, tables }) => [locLabel, ...tables.map(({ time }) => time)])).toEqual([
      ['Tresen', '21:00', '19:00'],
      ['Garden'],
      ['Roof', '21:00', '19:00'],
    ]);
  });

  it('without the location step takes the first record’s times and names no table', async () => {
    const { api, context } = contextOf(locations, { byPassLocationCategoryInIhost: true });
    const offer = await firstValueFrom(iHost.loadOffer(booking, context));
    expect(offer).toEqual({ tables: [expect.objectContaining({ time: '22:00' })] });
    offer.tables.forEach((table) => iHost.reserve(table, booking, context));
    expect(JSON.stringify(api.ihostRestaurantReservation.mock.lastCall)).toBe(
      '[{"selectedTime":"2030-05-01 22:00:00","covers":4,"restaurantId":12,"language":"de"}]',
    );
  });
});

it.each<[string, Pick<TableEngine, 'isAccepted'>, object, boolean]>([
  ['iHost', iHost, { reservationId: 7, exceptionMessage: 'No mail was sent' }, true],
  ['iHost', iHost, { result: { nor: '1' } }, false],
  ['Didoraz', didoraz, {}, true],
  ['Didoraz', didoraz, { success: false }, false],
])('%s has booked a table with the reply %j: %s', (_name, engine, reply, isBooked) => {
  expect(engine.isAccepted(reply)).toBe(isBooked);
});

describe('the limit before check-in', () => {
  const now = Date.parse('2030-05-01T09:00Z');
  const table = (day: number, status = 1) => ({ id: day, status, reservationDateTime: `2030-05-0${day}T20:00:00Z` });

  it.each([
    ['three on one day', [table(2), table(2), table(2)], true],
    ['one of three today', [table(1), table(2), table(3)], false],
    ['one of three cancelled', [table(2), table(3), table(4, -1)], false],
  ])('with %s', (_case, tables, isReached) => expect(isAtLimit(tables, now)).toBe(isReached));

  it.each([
    [{ checkin: '2030-05-02', checkout: '2030-05-09' }, true],
    [{ checkin: '2030-05-01', checkout: '2030-05-09' }, false],
    [{ checkin: '2030-05-02' }, false],
  ])('applies to %j: %s', (stay, applies) => expect(isBeforeStay(stay, now)).toBe(applies));
});

it('ticked tags come by group, then in the order of ticking, and keep an id that the group has lost', () => {
  const groups = readTagGroups({ View: [{ tagId: 1, name: 'Sea' }], constructor: [{ tagId: 2, name: 'Fish' }], error: 'x' as never });
  const ticks = [
    ['constructor', 9],
    ['constructor', 2],
    ['View', 5],
    ['View', 1],
    ['View', 5],
  ] as const;
  const search = ticks.reduce((so, [key, id]) => toggleTag(so, key, id), {});
  expect(tickedTags(search, groups).map(({ tagId, name }) => name ?? tagId)).toEqual(['Sea', 9, 'Fish']);
});
