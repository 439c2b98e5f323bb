export type ChooserAction = 'book' | 'bookSite' | 'loyalty' | 'safety' | 'search';

interface ChooserTile {
  /** Id of the property; a tile without one is not tappable. */
  readonly id?: number;
  readonly name: string;
  readonly picture: string;
  readonly stars?: number;
}

interface Chooser {
  /** The tile layout: one per row, two per row, rows that fill the screen, or plain buttons. */
  readonly look: 'rows' | 'grid' | 'bands' | 'buttons';
  readonly tiles: readonly ChooserTile[];
  /** File name of the background picture. */
  readonly background?: string;
  /** File names of the slideshow at the top. */
  readonly slides?: readonly string[];
  readonly badge?: string;
  readonly brands?: readonly string[];
  readonly actions?: readonly ChooserAction[];
  /** Shows a two-line notice at the bottom. */
  readonly notice?: boolean;
}

/** The property chooser of each group, by its property key. */
export const choosers: Readonly<Record<string, Chooser>> = {
  kembrel: {
    look: 'rows',
    tiles: [
      { id: 2, name: 'Kembrel Bay', picture: 'bay.jpg' },
      { id: 3, name: 'Kembrel Gardens', picture: 'garden.jpg' },
      { name: 'Kembrel Hills', picture: 'hills.jpg' },
    ],
  },
  querrow: {
    look: 'rows',
    tiles: [
      { id: 2, name: 'Querrow Beach', picture: 'beach.jpg' },
      { id: 3, name: 'Querrow Town', picture: 'town.jpg' },
      { id: 4, name: 'Querrow Village', picture: 'village.jpg' },
    ],
  },
  nurbain: {
    look: 'bands',
    tiles: [
      { id: 1, name: 'Nurbain Beach', picture: 'beach.jpg' },
      { id: 2, name: 'Nurbain Gardens', picture: 'garden.jpg' },
    ],
    notice: true,
  },
  brannock: {
    look: 'grid',
    slides: ['sea.jpg', 'sunset.jpg'],
    tiles: [
      { id: 3, name: 'Brannock Bay', picture: 'bay.jpg' },
      { id: 7, name: 'Brannock Harbour', picture: 'harbour.jpg' },
      { id: 4, name: 'Brannock Palms', picture: 'palm.jpg' },
      { id: 2, name: 'Brannock Pool Villas', picture: 'pool.jpg' },
      { id: 5, name: 'Brannock Village', picture: 'village.jpg' },
      { id: 6, name: 'Brannock Spa', picture: 'spa.jpg' },
    ],
    actions: ['loyalty', 'safety', 'book'],
  },
  zandrel: {
    look: 'grid',
    tiles: [
      { id: 2, name: 'Zandrel Sands', picture: 'beach.jpg' },
      { id: 1, name: 'Zandrel Palace', picture: 'facade.jpg' },
      { id: 4, name: 'Zandrel Cove', picture: 'bay.jpg' },
      { id: 5, name: 'Zandrel Marina', picture: 'harbour.jpg' },
      { id: 6, name: 'Zandrel Olive Grove', picture: 'garden.jpg' },
      { id: 7, name: 'Zandrel Terraces', picture: 'terrace.jpg' },
      { id: 8, name: 'Zandrel Sunset', picture: 'sunset.jpg' },
    ],
    actions: ['bookSite'],
  },
  veltrano: {
    look: 'grid',
    background: 'sunset.jpg',
    brands: ['collection-logo-white.png', 'suites-logo-white.png'],
    tiles: [
      { id: 3, name: 'Veltrano Lagoon', picture: 'pool.jpg' },
      { id: 6, name: 'Veltrano Suites', picture: 'room.jpg' },
      { id: 2, name: 'Veltrano Shore', picture: 'beach.jpg' },
      { id: 4, name: 'Veltrano Old Town', picture: 'town.jpg' },
    ],
  },
  veltranostaff: {
    look: 'buttons',
    background: 'sea.jpg',
    tiles: [
      { id: 2, name: 'Veltrano Shore', picture: '' },
      { id: 3, name: 'Veltrano Lagoon', picture: '' },
      { id: 1, name: 'Veltrano Heights', picture: '' },
    ],
  },
  morvayne: { look: 'rows', background: 'sea.jpg', tiles: [], actions: ['book', 'search'] },
  toldevin: {
    look: 'rows',
    badge: 'anniversary.png',
    tiles: [
      { id: 1, name: 'Toldevin Grand', picture: 'facade.jpg', stars: 5 },
      { id: 3, name: 'Toldevin Lodge', picture: 'village.jpg' },
    ],
  },
  derwyn: {
    look: 'bands',
    tiles: [
      { id: 1, name: 'Derwyn Cliffs', picture: 'cliff.jpg' },
      { id: 2, name: 'Derwyn Meadows', picture: 'meadow.jpg' },
    ],
  },
};
