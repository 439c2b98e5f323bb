/*
 * Checks which rows the side menu offers to guests and visitors, and in which order. Each case
 * passes a configuration, a property and a login state to `menuRows` together with one shared page
 * tree, and compares the resulting texts as a whole list, so a missing, extra or misplaced row
 * fails.
 */
import type { ConfigurationSet } from '../../../configurations/model';
import { detail, pageTree, service, to } from '../../../configurations/shared/page-tree';
import { menuRows } from './menu-rows';

/**
 * The links are listed against their order: the third argument puts 12 (1) before 11 (2), so "Sky"
 * must come out ahead of "Beach".
 */
const document = pageTree(
  { hotelId: 2, hotelName: 'Two Bays' },
  { id: 1, tiles: [], menu: [to(11, 'last.png', 2), to(12, 'sunny-outline', 1)] },
  { 11: detail('Beach'), 12: service('weather', 'Sky') },
);

/**
 * A case's `sideBar` replaces the default one as a whole. With only `menuItems` given, the hotel's
 * entry "two" is gone too.
 */
const set = (more: Partial<ConfigurationSet>) => ({
  global: {},
  sideBar: { menuItems: [{ label: 'own' }], specificHotelMenuItems: { 1: [{ label: 'one' }], 2: [{ label: 'two' }] } },
  ...more,
});

const ofTree = ['Sky', 'Beach'];

it.each([
  ['a guest', {}, {}, true, ['own', 'two', ...ofTree, 'App Settings']],
  ['everybody where nothing is configured', { sideBar: undefined }, {}, false, [...ofTree, 'App Settings']],
  ['a guest of a group', { global: { hasLandingPage: true } }, {}, true, ['own', 'two', ...ofTree, 'MainMenu.GoToRoot', 'App Settings']],
  [
    'a guest of a group with its own way to the chooser',
    { global: { hasLandingPage: true }, sideBar: { menuItems: [{ label: 'back', function: 'navigateToRootAndLogout' as const }] } },
    {},
    true,
    ['back', ...ofTree, 'App Settings'],
  ],
  ['a visitor of a group', { global: { hasLandingPage: true } }, {}, false, ['own', 'two', ...ofTree, 'App Settings']],
  [
    'a visitor where entries need a login',
    { sideBar: { menuItems: [{ label: 'own' }], menuItemsNeedLogin: true } },
    {},
    false,
    [...ofTree, 'App Settings'],
  ],
  ['a visitor where a login comes first', {}, { authorizedNavigation: true }, false, []],
  ['a guest there', {}, { authorizedNavigation: true }, true, ['own', 'two', ...ofTree, 'App Settings']],
])('the menu offers %s what is theirs', (_who, configuration, property, isLoggedIn, expected) => {
  const rows = menuRows(set(configuration), property, document, isLoggedIn);
  // Links of the page tree carry a caption, configured entries only their item's label.
  expect(rows.map(({ caption, item }) => caption ?? item?.label)).toEqual(expected);
});

it('links of the page tree have an icon or a picture, in the order of the menu', () => {
  const [sky, beach] = menuRows({ global: {} }, {}, document, false);
  expect([sky?.icon, beach?.icon, beach?.image?.split('/').at(-1)]).toEqual(['sunny-outline', undefined, 'last.png']);
});
