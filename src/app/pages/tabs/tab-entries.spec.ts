/*
 * Checks which entries a tab bar gets, in what order, and whether it is shown at all. The cases
 * combine configured buttons with a small page tree built for property 2.
 */
import type { TabsRecord } from '../../configurations/model';
import { detail, pageTree, service, to } from '../../configurations/shared/page-tree';
import { showsTabBar, tabEntries } from './tab-entries';

/**
 * The links are listed out of order on purpose: their last arguments 3, 1 and 2 must turn Beach,
 * Sky, Spa into Sky, Spa, Beach.
 */
const treeOf = (hotelId: number) =>
  pageTree(
    { hotelId, hotelName: 'Two Bays' },
    { id: 1, tiles: [], tabs: [to(11, 'last.png', 3), to(12, 'first.png', 1), to(13, 'second.png', 2)] },
    { 11: detail('Beach'), 12: service('weather', 'Sky'), 13: detail('Spa') },
  );

describe('tabEntries', () => {
  // Without ids, the length 0 is spread, which adds nothing, so the button has no hotelIds and
  // suits every property.
  const button = (label: string, ...hotelIds: number[]) => ({ label, ...(hotelIds.length && { hotelIds }) });
  const buttons = [button('all'), button('one', 1), button('two', 2)];

  it.each<[string, TabsRecord, string[]]>([
    ['page-tree links in their order', {}, ['Sky', 'Spa', 'Beach']],
    ['its own entries first', { buttons }, ['all', 'one', 'two', 'Sky', 'Spa', 'Beach']],
    ['only those of the property', { buttons, specificHotelButtonsAction: true }, ['all', 'two', 'Sky', 'Spa', 'Beach']],
    ['others last', { rightSideButtons: buttons, specificHotelRightButtonsAction: true }, ['Sky', 'Spa', 'Beach', 'all', 'two']],
  ])('gives a bar %s', (_what, tabs, labels) => {
    expect(tabEntries(tabs, treeOf(2)).map(({ label }) => label)).toEqual(labels);
  });

  it('gives each link its own picture', () => {
    expect(tabEntries({}, treeOf(2)).map(({ src }) => src?.split('/').at(-1))).toEqual(['first.png', 'second.png', 'last.png']);
  });
});

// Only an explicit false for property 3 or for the whole bar hides it; a true for the property
// cannot overrule the latter.
it.each<[TabsRecord, boolean]>([
  [{}, true],
  [{ tabBarEnabledSpecificHotelId: { 1: true, 3: false } }, false],
  [{ tabBarEnabledSpecificHotelId: { 1: false } }, true],
  [{ tabBarEnabled: false, tabBarEnabledSpecificHotelId: { 3: true } }, false],
])('%j shows the bar of property 3: %s', (tabs, shown) => expect(showsTabBar(tabs, 3)).toBe(shown));
