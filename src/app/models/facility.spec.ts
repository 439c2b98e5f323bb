/*
 * Checks how a facility's menu catalogues become buttons, with `sliding` off and on, by comparing
 * the name and content of each button in order.
 */
import { menuButtons } from './facility';
import type { FacilityRecord } from './facility-record';

describe('menuButtons', () => {
  const [dinner, wines] = [
    { id: 111, title: 'Dinner' },
    { id: 112, title: 'Wines' },
  ];
  // The second catalogue has neither label nor menus: it yields no button when `sliding` is off,
  // but an unnamed one with an empty menu list when it is on.
  const facility = (sliding: boolean): FacilityRecord => ({
    id: 101,
    restaurantMenus: { settings: { sliding }, catalogsCategories: [{ id: 11, label: 'Thalassa', menus: [dinner, wines] }, { id: 12 }] },
  });
  // Leaves out `type` and `position`, so a change to those passes unnoticed here.
  const handedOver = (sliding: boolean) => menuButtons(facility(sliding)).map(({ name, content }) => [name, content]);

  it('hands over one menu at a time', () => {
    const common = { settings: { sliding: false }, facilityId: 101 };
    expect(handedOver(false)).toEqual([
      ['Dinner', { menus: [dinner], id: 111, ...common }],
      ['Wines', { menus: [wines], id: 112, ...common }],
    ]);
  });

  it('hands over a whole catalogue of menus that slide', () => {
    const common = { settings: { sliding: true }, facilityId: 101 };
    expect(handedOver(true)).toEqual([
      ['Thalassa', { menus: [dinner, wines], id: 11, label: 'Thalassa', ...common }],
      [undefined, { menus: [], id: 12, label: undefined, ...common }],
    ]);
  });
});
