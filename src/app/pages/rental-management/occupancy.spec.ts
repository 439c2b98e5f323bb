import { dateGroupsOf, ringOf, useOn } from './occupancy';

const stay = (checkInDate: string, checkOutDate: string) => ({ checkInDate, checkOutDate });

describe('A villa’s occupancy', () => {
  const groups = dateGroupsOf({
    reservations: {
      vacancies: [stay('10/05/2030', '20/05/2030')],
      owner: [stay('28/04/2030', '03/05/2030'), stay('05/05/2030', '07/05/2030'), stay('10/05/2030', '13/05/2030')],
      rentals: [stay('01/05/2030', '05/05/2030'), stay('10/05/2030', '11/05/2030'), stay('soon', '31/05/2030')],
    },
  });

  it.each([
    ['an overlap goes to the earlier arrival', '2030-05-02', 'owner'],
    ['and then to the later one', '2030-05-03', 'rentals'],
    ['a change-over day goes to the arriving stay', '2030-05-05', 'owner'],
    ['the last check-out day is vacant', '2030-05-07', 'vacancies'],
    ['of equal arrivals a letting comes first', '2030-05-10', 'rentals'],
    ['and the owner before a vacancy', '2030-05-11', 'owner'],
    ['an unreadable stay holds no day', '2030-05-25', 'vacancies'],
  ])('%s', (_rule, day, use) => expect(useOn(groups, day)).toBe(use));

  it('fills the ring whatever the shares add up to, and draws none for nothing', () => {
    expect(ringOf({ occupationPercentage: { vacancies: '25.00', rentals: '15.00', owner: '10.00' } })).toEqual([
      { use: 'owner', start: 0, length: 20 },
      { use: 'rentals', start: 20, length: 30 },
      { use: 'vacancies', start: 50, length: 50 },
    ]);
    expect(ringOf({ occupationPercentage: { vacancies: '0.00', rentals: 'n/a' } })).toEqual([]);
  });
});
