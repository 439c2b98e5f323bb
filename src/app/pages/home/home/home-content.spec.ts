/*
 * Checks how homeContent turns a page tree and the property's own record into tiles and quick
 * buttons. Most cases go through the helper content, which builds a small tree with two tiles; one
 * reads a tree through readPageTree first, to cover services and the resort map. The expectations
 * also fix the order of the buttons and the numbering by which the record changes them.
 */
import type { HomepageRecord } from '../../../configurations/model';
import { detail, map, pageTree, service, to } from '../../../configurations/shared/page-tree';
import { readPageTree } from '../../../models/read-page-tree';
import { homeContent } from './home-content';

/**
 * Each picture name becomes a quick button that links to node 10, hence the title 10 in the
 * expectations.
 */
const content = (flowButtons: string[], record: HomepageRecord = {}) =>
  homeContent(
    pageTree(
      { hotelId: 1, hotelName: 'Test' },
      { id: 1, tiles: [to(10, 'beach.jpg'), to(11)], flowButtons: flowButtons.map((picture) => to(10, picture)) },
      { 10: detail('Beach'), 11: map('Plan', 'resort', []) },
    ),
    record,
    (file) => `/root/${file}`,
  );

describe('homeContent', () => {
  it('makes a tile of each link, with what a map says of itself', () => {
    const { buttons } = content([]);
    expect(buttons).toMatchObject([
      { title: '10', caption: 'Beach', image: '/root/beach.jpg' },
      { title: '11', caption: 'Plan', image: null, ResortMap: true, isList: '0' },
    ]);
    // toMatchObject ignores extra keys, so the absence of this one needs its own check.
    expect(buttons[1]).not.toHaveProperty('poiMap');
  });

  it('names each of two services with the same code, and the resort map beside the nodes', () => {
    // Both share one code, so the captions can be told apart only by the ids 20 and 21.
    const towels = { 20: service('amenity', 'Towels'), 21: service('amenity', 'Kids corner', { subtitle: 'Toys' }) };
    // Node 27 is not among the nodes passed in; the tile must find it through supermap.
    const supermap = { id: 27, ...map('Resort', 'resort', []) };
    const tree = readPageTree(pageTree({ hotelId: 1, hotelName: 'Test', supermap }, { id: 1, tiles: [20, 21, 27] }, towels));
    const { buttons } = homeContent(tree!, {}, String);
    expect(buttons).toMatchObject([
      { id: 20, caption: 'Towels', subtitle: undefined },
      { id: 21, caption: 'Kids corner', subtitle: 'Toys' },
      { caption: 'Resort', ResortMap: true },
    ]);
  });

  // The keys of flowButtons are positions in the joined list. Position 7 has no button, and the
  // expected lists show that it adds none.
  const own: HomepageRecord = {
    customFlowButton: [{ action: 'onOpenWhatsApp', criteria: 'loggedInWithStayDates' }, { action: 'onConnectBooking' }],
    customFlowButtonImages: ['chat.png', 'booking.png'],
    flowButtons: { 0: { criteria: 'loggedInWithStayDates' }, 1: { criteria: 'withinStayDates' }, 7: { criteria: 'outsideStayDates' } },
  };

  it('puts the property’s quick buttons after those of the page tree, and counts both for what it changes', () => {
    // The tree's button takes position 0, so the record's first button is at 1 and its criteria
    // change to withinStayDates.
    const { flowButtons, flowButtonsImages } = content(['offer.png'], own);
    expect(flowButtons).toMatchObject([
      { title: '10', criteria: 'loggedInWithStayDates' },
      { action: 'onOpenWhatsApp', criteria: 'withinStayDates' },
      { action: 'onConnectBooking' },
    ]);
    // Unlike the tiles, these pictures keep their bare file names, without the /root/ prefix.
    expect(flowButtonsImages).toEqual(['offer.png', 'chat.png', 'booking.png']);
    // Without a button from the tree the positions shift: the record's own two are now 0 and 1.
    expect(content([], own).flowButtons).toMatchObject([{ criteria: 'loggedInWithStayDates' }, { criteria: 'withinStayDates' }]);
  });
});
