import { readPageTree } from '../../../../models/read-page-tree';
import { profileEntries } from './profile-entries';

describe('the entries of the profile menu', () => {
  const document = readPageTree({
    globals: { hotelId: 1 },
    screens_data: {
      3: { class: 'Root', mainBtns: [{ title: '20', rootOrdering: 1 }] },
      1: { class: 'Root', mainBtns: [{ title: 'spa', id: 9, rootOrdering: 2 }, { title: '20', rootOrdering: 1 }] }, // prettier-ignore
      2: { class: 'Root' },
      9: { class: 'Service', title: 'spa', titleHTML5: 'Spa' },
      20: { class: 'ScrollView', Title: 'Dining' },
    },
  })!;
  const chat = { label: 'Chat', path: 'chat' };
  const logOut = { label: 'Log out', function: 'onLogout' } as const;

  it('stand in the order of the property, with the page tree’s own in its stored order', () => {
    expect(profileEntries(document, { profileMenu: [chat], profileMenuEndItems: [logOut] })).toEqual([
      chat,
      { id: 9, label: 'Spa' },
      { id: '20', label: 'Dining' },
      { id: '20', label: 'Dining' },
      logOut,
    ]);
  });

  it('are none without a menu or a page tree', () => {
    expect(profileEntries(document, { profileMenuEndItems: [logOut] })).toEqual([]);
    expect(profileEntries(null, { profileMenu: [chat] })).toEqual([]);
  });
});
