/*
 * Checks the order of sub-menus, the search by id and the choice of a PDF's language on small
 * hand-made trees.
 */
import type { MenuNode } from '../../../models/menu-object';
import { childrenOf, findNode, pdfOf } from './menu-tree';

describe('A menu tree', () => {
  it('lists position 2 before position 10, and other keys last', () => {
    // JavaScript lists whole-number keys in rising order and the others as they were added, hence
    // "b" before "a".
    const children = { b: { id: 4 }, 10: { id: 2 }, a: { id: 3 }, 2: { id: 1 } };
    expect(childrenOf({ id: 0, children }).map(({ id }) => id)).toEqual([1, 2, 4, 3]);
  });

  it('is searched depth first, below the top menus', () => {
    // The text "5" also matches the number 5, and the deeper node wins because node 2 is searched
    // before its sibling.
    const deep = { id: '5', title: 'deep' };
    const menus: MenuNode[] = [{ id: 1, children: [{ id: 2, children: { x: deep } }, { id: 5 }] }];
    expect([findNode(menus, '5'), findNode(menus, '1'), findNode(menus, 'x')]).toEqual([deep, undefined, undefined]);
  });

  // Each URL repeats its code, so the result names the entry that was picked.
  it.each([
    [['en_us', 'de-de'], 'de-de'],
    [['el_gr', 'en_us'], 'en_us'],
    [['el_gr'], undefined],
  ])('of PDFs in %j gives a German reader %s', (codes, url) => {
    expect(pdfOf({ id: 1, pdf: codes.map((code) => ({ code, url: code })) }, 'de-de')).toBe(url);
  });
});
