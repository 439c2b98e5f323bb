import { settings } from '../../../environments/settings';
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
import { captionOf, inOrder, opensAsList, pictureName } from '../../models/page-tree';
import type { ServiceCode } from '../../models/service-code';
import { serviceLooks } from './services';

interface Target extends Pick<PageTreeLink, 'rootOrdering'> {
  readonly id: number;
  readonly picture: string;
}

/**
 * A link to a node, with its image and, for menus and bars, its sort key. Without an image, as for a bare id, a page or a gallery lends
 * its first photo to tiles and lists, and a common service has a picture and an icon of its own.
 */
export const to = (id: number, picture = '', rootOrdering?: number): Target => ({ id, picture, rootOrdering });

type Entry = Target | number;

/** A place on a map or in a list. */
export type Point = readonly [
  title: string,
  latitude: number,
  longitude: number,
  text?: string,
  image?: string,
  more?: Partial<Omit<PageTreePoi, 'title' | 'latitude' | 'longitude' | 'text' | 'image'>>,
];

/** Rooms that share a position, as a point each: a list of names, or the numbers from `first` to `last`. */
export const rooms = (
  names: readonly (string | number)[] | { readonly first: number; readonly last: number },
  ...place: [latitude: number, longitude: number, text?: string, image?: string]
): Point[] =>
  ('first' in names ? Array.from({ length: names.last - names.first + 1 }, (_, i) => names.first + i) : names).map((name) => [
    String(name),
    ...place,
  ]);

interface Root {
  readonly id: number;
  readonly tiles: readonly Entry[];
  /** The tiles show their captions alone, without pictures. */
  readonly hasPlainTiles?: boolean;
  readonly menu?: readonly Entry[];
  readonly tabs?: readonly Entry[];
  readonly flowButtons?: readonly Entry[];
  /** Photos of the home slider, for a `homepage.ts` with `logoAlone` and `fadingSlides`. With `logoOnPhoto`, neither they nor the logo show. */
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

/** The property's position, for `globals`. */
export const position = (latitude: number, longitude: number) => ({ lat: String(latitude), lon: String(longitude) });

/** The position with the URL of its forecast; `language` is that of the forecast's descriptions. */
export const positionWithWeather = (latitude: number, longitude: number, language?: string) => {
  const place = position(latitude, longitude);
  const query = new URLSearchParams({ ...place, appid: settings.weatherKey, units: 'metric', ...(language && { lang: language }) });
  return { ...place, Weather: `https://weather.example/data/2.5/forecast?${query}` };
};

/** Text that doesn't start with a tag is one paragraph. */
const html = (text = ''): string[] => (text ? [text.startsWith('<') ? text : `<p>${text}</p>`] : []);

const poi = ([title, latitude, longitude, text, image, more]: Point): PageTreePoi => ({
  title,
  latitude: String(latitude),
  longitude: String(longitude),
  text: html(text),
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

/** A content page; one without a text stands for products, to which the back end's node links lead. */
export const detail = (
  title: string,
  images: readonly string[] = [],
  text = '',
  more: Partial<Omit<FinalViewNode, 'class'>> = {},
): FinalViewNode => ({
  class: 'FinalView',
  Title: [title],
  Subtitle: '',
  text: html(text),
  images,
  titleHTML5: '',
  hasTemplate: false,
  ...more,
});

/** An app feature, by its service code. */
export const service = (
  code: ServiceCode,
  caption = serviceLooks[code]?.[0] ?? '',
  more: Partial<Omit<ServiceNode, 'class'>> = {},
): ServiceNode => ({
  class: 'Service',
  title: code,
  titleHTML5: caption,
  subtitle: '',
  imageHTML5: '',
  ...more,
});

/** A web page or document outside the app. */
export const advert = (Title: string, link: string): AdvertNode => ({ class: 'Advert', Title, link });

/** The file names of many photos, from their names with white space between. */
export const photos = (names: string): string[] => names.split(/\s+/).map((name) => `${name}.jpg`);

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

/** A category of places. The image "sights" is the file `map/cat_sights.png`; the marker is named with its ending. */
export const category = (Title: string, image: string, points: readonly Point[], marker?: string): PoiCategory => ({
  Title,
  image,
  listImage: image && `list_${image}`,
  pois: points.map((point) => ({ ...(marker && { point: marker }), ...poi(point) })),
});

/** A category whose image and marker are named after its one-word English title. */
export const places = (Title: string, points: readonly Point[]): PoiCategory =>
  category(Title, Title.toLowerCase(), points, `point_${Title.toLowerCase()}.png`);

const defaultPicture = (target: NodeEntry, use: 'picture' | 'icon'): string => {
  if (target.class === 'Service') return serviceLooks[target.title as ServiceCode]?.[use === 'icon' ? 2 : 1] ?? '';
  return (use === 'picture' && 'images' in target && pictureName(target.images[0])) || '';
};

/** Builds a property's page-tree document from its globals, root and nodes. */
export const pageTree = (globals: Globals, root: Root, nodes: Readonly<Record<number, NodeEntry>>): PageTreeDocument => {
  const { supermap } = globals;

  const targetOf = (id: number): NodeEntry => {
    const target = nodes[id] ?? (supermap?.id === id ? supermap : undefined);
    if (!target) throw new Error(`The page tree of ${globals.hotelName} links to node ${id}, which it lacks.`);
    return target;
  };

  const link = ({ id, rootOrdering }: Target): PageTreeLink => {
    const target = targetOf(id);
    return {
      ...(target.class === 'Service' ? { title: target.title, id } : { title: String(id) }),
      destination: target.class,
      titleHTML5: captionOf(target),
      ...(target.class === 'SuperMap' && { ResortMap: target.ResortMap, isList: opensAsList(target.isList), PoiMap: target.PoiMap }),
      ...(rootOrdering !== undefined && { rootOrdering }),
    };
  };

  const links = (entries: readonly Entry[] = [], use: 'picture' | 'icon' = 'picture') => {
    const targets = inOrder(entries.map((entry) => (typeof entry === 'number' ? to(entry) : entry)));
    return { buttons: targets.map(link), image: targets.map(({ id, picture }) => picture || defaultPicture(targetOf(id), use)) };
  };

  const node = (id: number, entry: NodeEntry): PageTreeNode => {
    if (entry.class === 'SuperMap') return { id, ...entry };
    if (entry.class !== 'ScrollView') return entry;
    const { entries, ...more } = entry;
    return { ...more, ...links(entries) };
  };

  const [menu, tabs, flow] = [links(root.menu, 'icon'), links(root.tabs, 'icon'), links(root.flowButtons, 'icon')];
  return {
    globals: { ...GLOBALS, ...globals, supermap: supermap ?? '' },
    screens_data: {
      ...Object.fromEntries(Object.entries(nodes).map(([id, entry]) => [id, node(Number(id), entry)])),
      [root.id]: {
        class: 'Root',
        ...links(root.tiles),
        ...(root.hasPlainTiles && { image: [] }),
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

/** A tree in each of its languages, keyed by language; `t` picks from texts given in the order of `languages`. */
export const inLanguages = <const Languages extends readonly string[]>(
  languages: Languages,
  tree: (t: (...texts: { readonly [I in keyof Languages]: string }) => string) => PageTreeDocument,
): Readonly<Record<string, PageTreeDocument>> =>
  Object.fromEntries(languages.map((language, i) => [language, tree((...texts) => texts[i]!)]));
