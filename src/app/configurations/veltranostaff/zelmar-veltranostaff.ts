import { detail, pageTree } from '../shared/page-tree';

/** One tile, which opens the restaurants and bars where staff take orders. */
const outlets = (hotelId: number, hotelName: string, root: number, node: number) =>
  pageTree(
    { hotelId, hotelName, bookingLinkEnabled: '1', loyalty: '1' },
    { id: root, tiles: [node] },
    { [node]: detail('Outlets', ['restaurant.jpg']) },
  );

export const veltranoStaff = {
  1: outlets(1, 'Veltrano Heights', 6, 7),
  2: outlets(2, 'Veltrano Shore', 12, 20),
  3: outlets(3, 'Veltrano Lagoon', 19, 21),
};
