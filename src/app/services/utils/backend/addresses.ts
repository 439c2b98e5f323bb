import { environment } from '../../../../environments/environment';
import { picturesOf } from '../../../../environments/pictures';

type AddressValue = string | number | boolean;

/** Makes a template tag that puts a base in front of an address and encodes every value inserted into it. */
const under =
  (base: string) =>
  (parts: TemplateStringsArray, ...values: AddressValue[]): string =>
    `${base}/${parts.map((part, i) => (i ? encodeURIComponent(values[i - 1]!) : '') + part).join('')}`;

/** ``guestApi`order/${id}` ``: an address of the guest API. */
export const guestApi = under(environment.hotelEnvironment.apiUrl);

/** The same for the second API. */
export const phalconApi = under(environment.hotelEnvironment.phalconPath);

/** The address of one of the property's pictures, by its area and file name. */
export const pictureAddress = picturesOf(environment.hotelEnvironment.hotelName);
