import { environment } from '../../../environments/environment';
import { pictureAddress } from '../../services/utils/backend/addresses';
import { storedHotel } from '../../services/utils/session/stored-hotel';

const DEFAULT_PREFIXES = {
  imgSrc: pictureAddress('map', ''),
  imgSrcCat: pictureAddress('map', 'cat_'),
  imgSrcPois: pictureAddress('pois', ''),
};

/** The URL of a pin, a category's picture or a place's photo, behind the set's own prefix if it has one. */
export const mapPicture = (prefix: keyof typeof DEFAULT_PREFIXES, file: string): string =>
  (environment.hotelEnvironment.config.map?.[prefix]?.replace('{{HOTELID}}', storedHotel()) || DEFAULT_PREFIXES[prefix]) + file;

/** The URL of a place's photo, from its file name or its full URL. */
export const poiPhoto = (file: string): string => (/^(https?:\/)?\//i.test(file) ? file : mapPicture('imgSrcPois', file));
