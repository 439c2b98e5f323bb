import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';

/** Where every property shows its own name: the logo, the picture that stands while the app loads, and the class of the whole app. */
export const brand = (propertyKey: string) => {
  const picture = picturesOf(propertyKey);
  return {
    startPageCssClass: propertyKey,
    loaderPath: picture('logos', 'loader.svg'),
    logoUrl: picture('logos', 'logo.svg'),
  } satisfies GlobalRecord;
};
