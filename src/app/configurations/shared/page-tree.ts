import type {
  AdvertNode,
  FinalViewNode,
  ImgViewNode,
  PageTreeDocument,
  PageTreeGlobals,
  PageTreeLink,
  PageTreeNode,
  PageTreePoi,
  PoiCategory,
  ScrollViewNode,
  ServiceNode,
  SuperMapNode,
} from '../../models/page-tree';
import { captionOf, inOrder, opensAsList } from '../../models/page-tree';

interface Target extends Pick<PageTreeLink, 'rootOrdering'> {
  readonly id: number;
  readonly picture: string;
}

/** A link to a node, with its image and, for menus and bars, its sort key; without an image the bare id is enough. */
export const to = (id: number, picture = '', rootOrdering?: number): Target => ({ id, picture, rootOrdering });

type Entry = Target | number;

/** A place: name, latitude, longitude and optional fields. */
export type Point = readonly [
  title: string,
  latitude: number,
  longitude: number,
  more?: Partial<Omit<PageTreePoi, 'title' | 'latitude' | 'longitude' | 'text' | 'image'>> & {
    readonly text?: string;
    readonly image?: string;
  },
];

interface Root {
  readonly id: number;
  readonly tiles: readonly Entry[];
  readonly menu?: readonly Entry[];
  readonly tabs?: readonly Entry[];
  readonly flowButtons?: readonly Entry[];
  /** Photos of the home slider. */
  readonly photos?: readonly string[];
  readonly menuBackground?: string;
}

type ListEntry = Omit<ScrollViewNode, 'buttons' | 'image'> & { readonly entries: readonly Entry[] };
type MapEntry = Omit<SuperMapNode, 'id'>;
type NodeEntry = ListEntry | FinalViewNode | ServiceNode | AdvertNode | MapEntry | ImgViewNode;

type Globals = Pick<PageTreeGlobals, 'hotelId' | 'hotelName'> &
  Partial<Omit<PageTreeGlobals, 'supermap'>> & { readonly supermap?: MapEntry & { readonly id: number } };

const GLOBALS: Omit<PageTreeGlobals, 'hotelId' | 'hotelName'> = {
  lat: '',
  lon: '',
  iPhoneappId: '',
  androidId: '',
  booking: '',
  bookingLinkEnabled: '',
  bookingpropertycode: '',
  Weather: '',
  supermap: '',
  loyalty: '',
  calendarVisible: '',
};

const poi = ([title, latitude, longitude, { text, image, ...more } = {}]: Point): PageTreePoi => ({
  title,
  latitude: String(latitude),
  longitude: String(longitude),
  text: text ? [text] : [],
  image: image ? [image] : [],
  ...more,
});

/** A group of links, and of places with their distance. */
export const list = (
  Title: string,
  entries: readonly Entry[],
  { points = [], ...more }: Partial<Omit<ListEntry, 'class' | 'entries' | 'poiLinks'>> & { readonly points?: readonly Point[] } = {},
): ListEntry => ({
  class: 'ScrollView',
  Title,
  Subtitle: '',
  entries,
  poiLinks: points.map(poi),
  hasTemplate: false,
  imageHTML5: '',
  ...more,
});

/** A content page. */
export const detail = (
  title: string,
  images: readonly string[] = [],
  text = '',
  more: Partial<Omit<FinalViewNode, 'class'>> = {},
): FinalViewNode => ({
  class: 'FinalView',
  Title: [title],
  Subtitle: '',
  text: text ? [text] : [],
  images,
  titleHTML5: '',
  hasTemplate: false,
  ...more,
});

/** An app feature, by its service code. */
export const service = (code: string, caption = '', more: Partial<Omit<ServiceNode, 'class'>> = {}): ServiceNode => ({
  class: 'Service',
  title: code,
  titleHTML5: caption,
  subtitle: '',
  imageHTML5: '',
  ...more,
});

/** A web page or document outside the app. */
export const advert = (Title: string, link: string): AdvertNode => ({ class: 'Advert', Title, link });

export const gallery = (Title: string, images: readonly string[]): ImgViewNode => ({ class: 'ImgView', Title, images });

/** A map of places: a resort plan, a points-of-interest map, an area map or a list of its categories. */
export const map = (title: string, kind: 'resort' | 'poi' | 'area' | 'list', categories: readonly PoiCategory[]): MapEntry => ({
  class: 'SuperMap',
  title,
  ResortMap: kind === 'resort',
  isList: kind === 'list' ? '1' : '0',
  PoiMap: kind === 'poi',
  categories,
});

/** A category of places, with its image name and marker file. */
export const category = (Title: string, image: string, points: readonly Point[], marker?: string): PoiCategory => ({
  Title,
  image,
  listImage: image && `list_${image}`,
  pois: points.map((point) => ({ ...(marker && { point: marker }), ...poi(point) })),
});

/** Builds a property's page-tree document from its globals, root and nodes. */
export const pageTree = (globals: Globals, root: Root, nodes: Readonly<Record<number, NodeEntry>>): PageTreeDocument => {
  const { supermap } = globals;

  const link = ({ id, rootOrdering }: Target): PageTreeLink => {
    const target = nodes[id] ?? (supermap?.id === id ? supermap : undefined);
    if (!target) throw new Error(`The page tree of ${globals.hotelName} links to node ${id}, which it lacks.`);
    return {
      ...(target.class === 'Service' ? { title: target.title, id } : { title: String(id) }),
      destination: target.class,
      titleHTML5: captionOf(target),
      ...(target.class === 'SuperMap' && { ResortMap: target.ResortMap, isList: opensAsList(target.isList), PoiMap: target.PoiMap }),
      ...(rootOrdering !== undefined && { rootOrdering }),
    };
  };

  const links = (entries: readonly Entry[] = []) => {
    const targets = inOrder(entries.map((entry) => (typeof entry === 'number' ? to(entry) : entry)));
    return { buttons: targets.map(link), image: targets.map((target) => target.picture) };
  };

  const node = (id: number, entry: NodeEntry): PageTreeNode => {
    if (entry.class === 'SuperMap') return { id, ...entry };
    if (entry.class !== 'ScrollView') return entry;
    const { entries, ...more } = entry;
    return { ...more, ...links(entries) };
  };

  const [menu, tabs, flow] = [links(root.menu), links(root.tabs), links(root.flowButtons)];
  return {
    globals: { ...GLOBALS, ...globals, supermap: supermap ?? '' },
    screens_data: {
      ...Object.fromEntries(Object.entries(nodes).map(([id, entry]) => [id, node(Number(id), entry)])),
      [root.id]: {
        class: 'Root',
        ...links(root.tiles),
        imagebg: root.photos ?? [],
        homeFlowButtons: flow.buttons,
        homeFlowImages: flow.image,
        mainBtns: menu.buttons,
        slideBtnsImages: menu.image,
        slideBtns: tabs.buttons,
        mainScrollImages: tabs.image,
        slideBackgroundImage: root.menuBackground ? [root.menuBackground] : [],
      },
    },
  };
};
