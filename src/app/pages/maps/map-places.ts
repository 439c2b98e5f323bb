import type { OverlayBox } from '../../configurations/model';
import type { NumberOrText } from '../../models/number-or-text';
import type { PageTreeDocument, PageTreePoi, PoiCategory, SuperMapNode } from '../../models/page-tree';
import { type Position, positionOf } from '../../models/position';

/** A point of a map, with the category that holds it. */
export interface Place {
  readonly poi: PageTreePoi;
  readonly category: PoiCategory;
  readonly position?: Position;
}

export type PinnedPlace = Required<Place>;

export const mapNode = (document: PageTreeDocument | null, id?: NumberOrText): SuperMapNode | undefined => {
  const node = document?.screens_data[Number(id)];
  return node?.class === 'SuperMap' ? node : undefined;
};

/** The places of every category with this title, in document order; without a title, those of all. */
export const placesOf = (categories: readonly PoiCategory[], title?: string): Place[] =>
  categories
    .filter(({ Title }) => title === undefined || Title === title)
    .flatMap((category) => category.pois.map((poi) => ({ poi, category, position: positionOf(poi.latitude, poi.longitude) })));

export const hasPin = (place: Place): place is PinnedPlace => !!place.position;

/** The file name of a place's pin. */
export const pinFile = ({ point }: PageTreePoi): string => point || 'placeholder.png';

/** Whether a place's name contains the text, in any letter case. A place without a name never matches. */
export const matches = ({ title }: PageTreePoi, text: string): boolean => !!title && title.toLowerCase().includes(text.toLowerCase());

export const propertyPosition = (document: PageTreeDocument | null): Position | undefined =>
  positionOf(document?.globals.lat, document?.globals.lon);

/** Where a map centres if the property has no position: on its overlay, else on its places. */
export const middleOf = (categories: readonly PoiCategory[], box?: OverlayBox): Position | undefined => {
  const points = box ?? placesOf(categories).flatMap(({ position }) => (position ? [position] : []));
  const middle = (axis: 0 | 1): number => {
    const values = points.map((point) => point[axis]);
    return (Math.min(...values) + Math.max(...values)) / 2;
  };
  return points.length ? [middle(0), middle(1)] : undefined;
};
