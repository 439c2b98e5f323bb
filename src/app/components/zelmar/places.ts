import type { PageTreeDocument, PageTreePoi, PoiCategory } from '../../models/page-tree';
import { pictureName } from '../../models/page-tree';
import { positionOf } from '../../models/position';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { kilometres } from '../../services/utils/format/distances';

export const placePicture = ({ image }: PageTreePoi): string | undefined => {
  const file = pictureName(image[0]);
  return file && pictureAddress('pois', file);
};

export const categoryPicture = ({ image }: PoiCategory): string | undefined => {
  const name = pictureName(image);
  return name && pictureAddress('scroll-view', `scroll_cat_${name}.jpg`);
};

/** Kilometres from the property to a place, unless its position is unknown. */
export const distanceTo = ({ globals }: PageTreeDocument, { latitude, longitude }: PageTreePoi): number | undefined => {
  const [property, place] = [positionOf(globals.lat, globals.lon), positionOf(latitude, longitude)];
  return property && place && kilometres(property, place);
};

/** What a URL says of a place. */
export interface PlaceReference {
  readonly title?: string;
  readonly latitude?: string;
  readonly longitude?: string;
}

/**
 * The page tree's place that a URL names. After a change of the language, or of the page tree since the URL was kept, the position or the
 * name alone finds it.
 */
export const findPlace = ({ globals, screens_data }: PageTreeDocument, named: PlaceReference): PageTreePoi | undefined => {
  // Without an id, the resort map isn't among the nodes.
  const nodes = [...Object.values(screens_data), ...(globals.supermap ? [globals.supermap] : [])];
  const places = nodes.flatMap((node) => {
    if (node.class === 'SuperMap') return node.categories.flatMap(({ pois }) => pois);
    return node.class === 'ScrollView' ? node.poiLinks : [];
  });
  const hasName = ({ title }: PageTreePoi) => !!title && title === named.title;
  const isThere = ({ latitude, longitude }: PageTreePoi) =>
    !!named.latitude && Number(latitude) === Number(named.latitude) && Number(longitude) === Number(named.longitude);
  return places.find((place) => hasName(place) && isThere(place)) ?? places.find(isThere) ?? places.find(hasName);
};
