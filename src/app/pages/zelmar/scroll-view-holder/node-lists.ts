import { categoryPicture, distanceTo, placePicture } from '../../../components/zelmar/places';
import type { ScrollViewFunction } from '../../../configurations/model';
import type { NodeButton } from '../../../models/node-button';
import type { PageTreeDocument, PageTreeLink, PageTreePoi } from '../../../models/page-tree';
import { captionOf, findNode, ownSubtitle, pictureName } from '../../../models/page-tree';
import { pictureAddress } from '../../../services/utils/backend/addresses';

/** The lists shown for one node of the page tree. */
export interface NodeLists {
  readonly buttons: readonly NodeButton[];
  /** Sorted by distance, nearest first. */
  readonly poiLinks: readonly NodeButton[];
  readonly categories: readonly NodeButton[];
}

/** Given a category's index, its places replace all other places. */
type Builder = (document: PageTreeDocument, id: string, category?: number) => NodeLists;

type LinkItem = (document: PageTreeDocument, link: PageTreeLink, image?: string) => NodeButton;

const linkItem: LinkItem = (document, { id, title, destination, ResortMap, isList }, image) => {
  const target = findNode(document, id ?? title);
  const file = pictureName(image);
  return {
    id,
    title,
    subtitle: target && ownSubtitle(target),
    destination,
    image: file && pictureAddress('scroll-view', file),
    caption: target && captionOf(target),
    ResortMap,
    isList,
  };
};

/** The map node determines whether it is drawn on the resort plan. */
const mapItem: LinkItem = (document, link, image) => {
  const target = link.destination === 'SuperMap' ? findNode(document, link.title) : undefined;
  return { ...linkItem(document, link, image), ...(target?.class === 'SuperMap' && target.ResortMap && { destination: 'Map' }) };
};

const textItem: LinkItem = (document, link) => ({ ...mapItem(document, link), subtitle: undefined, isList: undefined });

const placeItem = (document: PageTreeDocument, place: PageTreePoi): NodeButton => {
  const { title, text, latitude, longitude } = place;
  const image = placePicture(place);
  return { title, text, latitude, longitude, image: image ? [image] : undefined, kms: distanceTo(document, place), type: 'poiFinal' };
};

const nearestFirst = (document: PageTreeDocument, places: readonly PageTreePoi[] = []): readonly NodeButton[] =>
  places.map((place) => placeItem(document, place)).sort((a, b) => Number(a.kms ?? 1e9) - Number(b.kms ?? 1e9));

const builder =
  (item: LinkItem): Builder =>
  (document, id, position) => {
    const node = document.screens_data[id];
    const buttons = node?.class === 'ScrollView' ? node.buttons.map((link, i) => item(document, link, node.image[i])) : [];
    const categories = node?.class === 'SuperMap' ? node.categories : [];
    if (position !== undefined) return { buttons, poiLinks: nearestFirst(document, categories[position]?.pois), categories: [] };
    return {
      buttons,
      poiLinks: nearestFirst(document, node?.class === 'ScrollView' ? node.poiLinks : []),
      categories: categories.map((category, index) => {
        const image = categoryPicture(category);
        return { title: category.Title, image: image ? [image] : undefined, index };
      }),
    };
  };

/** The list builders, by the names that configurations use. */
export const nodeLists: Readonly<Record<ScrollViewFunction, Builder>> = {
  setDefaultScrollView: builder(linkItem),
  setWystraScrollView: builder(mapItem),
  setPemmoryScrollView: builder(textItem),
};
