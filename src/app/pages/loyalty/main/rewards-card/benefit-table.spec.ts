import { benefitTable } from './benefit-table';

it('keeps a column that has a title or a value, and leaves out one that has neither', () => {
  const { titles, rows } = benefitTable({
    rewardsTableTitles: [{ label: 'Benefit' }, { label: 'First' }],
    rewardsTableInfo: [{ label: 'Parking', premium: false, elite: '5%' }],
  });
  expect(titles.map((title) => title?.label)).toEqual(['Benefit', 'First', undefined]);
  expect(rows[0]?.cells.map(({ value }) => value)).toEqual([undefined, '5%']);
});
