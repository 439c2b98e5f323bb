/*
 * Tests how pageTree turns ids and targets into links. One case follows captions, pictures and
 * sort keys into the root and a nested list; the other covers an id that is absent from the nodes.
 */
import { detail, list, map, pageTree, service, to } from './page-tree';

const globals = { hotelId: 1, hotelName: 'Calverin' };

describe('pageTree', () => {
  it('derives a link from its target and keeps the picture beside it, also where order keys sort the entries', () => {
    const { screens_data: nodes } = pageTree(
      globals,
      {
        id: 1,
        tiles: [to(10, 'list.jpg'), to(20, 'map.jpg')],
        menu: [to(12, 'feedback.png', 2), to(11, 'page.png', 1), 10],
      },
      { 10: list('Stay', [11, to(12, 'f.jpg')]), 11: detail('Wi-Fi'), 12: service('feedback', 'Tell us'), 20: map('Around', 'list', []) },
    );

    // The menu was given as 12, 11, 10 but comes out as 10, 11, 12: the entry without a key leads,
    // then keys 1 and 2. The images must move along with their buttons.
    expect(nodes[1]).toMatchObject({
      buttons: [
        { title: '10', destination: 'ScrollView', titleHTML5: 'Stay' },
        { title: '20', destination: 'SuperMap', isList: true, ResortMap: false },
      ],
      image: ['list.jpg', 'map.jpg'],
      mainBtns: [
        { title: '10' },
        { title: '11', rootOrdering: 1 },
        { title: 'feedback', id: 12, destination: 'Service', titleHTML5: 'Tell us', rootOrdering: 2 },
      ],
      slideBtnsImages: ['', 'page.png', 'feedback.png'],
    });
    // Node 11 has no photo to lend, so its place is held by an empty string.
    expect(nodes[10]).toMatchObject({ buttons: [{ title: '11' }, { title: 'feedback' }], image: ['', 'f.jpg'] });
    expect(nodes[20]).toMatchObject({ id: 20, isList: '1' });
  });

  it('refuses a link to a node that it lacks, unless it is the map of the resort', () => {
    const supermap = { id: 27, ...map('Resort', 'resort', []) };
    // The call is wrapped in a function so that expect can catch the error, whose message must
    // contain the id.
    expect(() => pageTree(globals, { id: 1, tiles: [27] }, {})).toThrow('27');
    expect(pageTree({ ...globals, supermap }, { id: 1, tiles: [27] }, {}).screens_data[1]).toMatchObject({
      buttons: [{ title: '27', destination: 'SuperMap', ResortMap: true }],
    });
  });
});
