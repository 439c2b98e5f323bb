import type { PageTreeDocument, PageTreePoi, PoiCategory } from '../../models/page-tree';
import { pictureAddress } from '../../services/utils/addresses';
import { kilometres } from '../../services/utils/distances';
import { pictureName } from '../../services/utils/page-tree';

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
  const distance = kilometres([globals.lat, globals.lon], [latitude, longitude]);
  return Number.isNaN(distance) ? undefined : distance;
};
