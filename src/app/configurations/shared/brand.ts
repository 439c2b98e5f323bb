import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';

/** A property's branding: its logo, its loader image and the app's root CSS class. */
export const brand = (propertyKey: string) => {
  const picture = picturesOf(propertyKey);
  return {
    startPageCssClass: propertyKey,
    loaderPath: picture('logos', 'loader.svg'),
    logoUrl: picture('logos', 'logo.svg'),
  } satisfies GlobalRecord;
};
