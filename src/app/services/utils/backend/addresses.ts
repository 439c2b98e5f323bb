import { environment } from '../../../../environments/environment';
import { picturesOf } from '../../../../environments/pictures';

type UrlValue = string | number | boolean;

/** Returns a template tag that prefixes a base URL and encodes every interpolated value. */
export const urlTag =
  (base: string) =>
  (parts: TemplateStringsArray, ...values: UrlValue[]): string =>
    `${base}/${parts.map((part, i) => (i ? encodeURIComponent(values[i - 1]!) : '') + part).join('')}`;

/** ``guestApi`order/${id}` `` builds a guest API URL. */
export const guestApi = urlTag(environment.hotelEnvironment.apiUrl);

/** The same for the second API. */
export const phalconApi = urlTag(environment.hotelEnvironment.phalconPath);

/** Whether a value can stand in a path: encoding leaves an empty one, "." and ".." as they are, and those would change the endpoint. */
export const isPathSegment = (value: string): boolean => !/^\.{0,2}$/.test(value);

/** Returns the URL of one of the property's images, by area and file name. */
export const pictureAddress = picturesOf(environment.hotelEnvironment.hotelName);
