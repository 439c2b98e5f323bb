import { category, detail, list, map, pageTree, service, to, type Point } from '../../../configurations/shared/page-tree';
import { masonry } from './masonry';
import { nodeLists } from './node-lists';

const north = (title: string, kilometres: number): Point => [title, 35 + kilometres / 111.195, 25];
const places = [
  north('far', 1.3),
  ['lost', NaN, NaN],
  ['zero', 0, 0],
  north('near', 1.24),
  north('also near', 1.22),
] as const satisfies readonly Point[];

const tree = pageTree(
  { hotelId: 1, hotelName: 'Test', lat: '35', lon: '25' },
  { id: 1, tiles: [] },
  {
    10: list('Group', [to(11, 'aaaa'), to(12, 'pool.jpg'), to(13)], { points: places }),
    11: detail('Page', [], '', { Subtitle: 'Below' }),
    12: map('Plan', 'resort', [category('Near', 'near', [north('here', 0)]), category('Far', '', places)]),
    13: service('weather', 'Forecast'),
  },
);

describe('nodeLists', () => {
  it('makes a tile of every link, in the way of the property', () => {
    const [page, plan, forecast] = nodeLists.setDefaultScrollView(tree, '10').buttons;
    expect(page).toMatchObject({ title: '11', caption: 'Page', subtitle: 'Below', image: undefined });
    expect(plan).toMatchObject({ destination: 'SuperMap', ResortMap: true });
    expect(plan?.image).toMatch(/scroll-view\/pool.jpg$/);
    expect(forecast).toMatchObject({ id: 13, title: 'weather', caption: 'Forecast' });

    expect(nodeLists.setWystraScrollView(tree, '10').buttons[1]?.destination).toBe('Map');
    expect(nodeLists.setPemmoryScrollView(tree, '10').buttons[1]).toMatchObject({ destination: 'Map', image: undefined });
    expect(nodeLists.setDefaultScrollView(tree, '99').buttons).toEqual([]);
  });

  it('puts the nearest place first, and last what has no position', () => {
    const { poiLinks } = nodeLists.setDefaultScrollView(tree, '10');
    expect(poiLinks.map(({ title, kms }) => [title, kms])).toEqual([
      ['near', 1.2],
      ['also near', 1.2],
      ['far', 1.3],
      ['lost', undefined],
      ['zero', undefined],
    ]);
  });

  it('shows the categories of a map, or the places of one', () => {
    expect(nodeLists.setDefaultScrollView(tree, '12').categories.map(({ title }) => title)).toEqual(['Near', 'Far']);
    expect(nodeLists.setDefaultScrollView(tree, '12', 0)).toMatchObject({ poiLinks: [{ title: 'here', kms: 0 }], categories: [] });
    expect(nodeLists.setDefaultScrollView(tree, '12', 7).poiLinks).toEqual([]);
  });
});

it.each([
  [0, []],
  [5, [[0], [1, 2], [3, 4]]],
  [14, [[0], [1, 2], [3, 4], [5], [6], [7, 8], [9, 10], [11], [12], [13]]],
])('masonry places all of %i items', (count, columns) => {
  expect(masonry(Array.from({ length: count }, (_, i) => i))).toEqual(columns);
});
