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
