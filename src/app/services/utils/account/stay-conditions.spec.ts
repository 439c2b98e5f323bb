import { conditionHolds } from './stay-conditions';

const now = Date.parse('2030-05-10T12:00Z');

it.each([
  ['nobody', null, 'notLoggedInOrNoStayDates'],
  ['a guest without a stay', {}, 'notLoggedInOrNoStayDates'],
  ['a guest without a day of departure', { checkin: '2030-05-08' }, 'notLoggedInOrNoStayDates hasCheckInDate'],
  ['a guest who is here', { checkin: '2030-05-10', checkout: '2030-05-11' }, 'loggedInWithStayDates withinStayDates hasCheckInDate'],
  ['a guest who leaves today', { checkin: '2030-05-08', checkout: '2030-05-10' }, 'loggedInWithStayDates outsideStayDates hasCheckInDate'],
  [
    'a guest who comes tomorrow',
    { checkin: '2030-05-11', checkout: '2030-05-12' },
    'loggedInWithStayDates outsideStayDates hasCheckInDate',
  ],
])('%s meets the right conditions', (_who, guest, met) => {
  const conditions = [
    'loggedInWithStayDates',
    'notLoggedInOrNoStayDates',
    'withinStayDates',
    'outsideStayDates',
    'hasCheckInDate',
  ] as const;
  expect(conditions.filter((condition) => conditionHolds(condition, guest, now)).join(' ')).toBe(met);
});

it('an entry without a condition always shows, one with an unknown condition never', () => {
  expect([conditionHolds(undefined, null), conditionHolds('onFullMoon' as 'hasCheckInDate', { checkin: '2030-05-10' })]).toEqual([
    true,
    false,
  ]);
});
