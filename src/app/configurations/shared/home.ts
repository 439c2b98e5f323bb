import { picturesOf } from '../../../environments/pictures';
import type { ByProperty, HomepageRecord, StyleMap } from '../model';

const mapValues = <T>(files: ByProperty<string>, change: (file: string) => T): ByProperty<T> =>
  Object.fromEntries(Object.entries(files).map(([id, file]) => [id, change(file)]));

/** A photo of each property, with the property's white logo over it. It goes with a page tree without photos. */
export const logoOnPhoto = (propertyKey: string, photos: ByProperty<string>) => {
  const picture = picturesOf(propertyKey);
  return {
    imgLogoSrc: mapValues(photos, (file) => picture('root', file)),
    imgLogoSrcLayer: mapValues(photos, () => picture('logos', 'logo-white.svg')),
  } satisfies HomepageRecord;
};

/** The same white logo for each property, over the page tree's photos. */
export const logoAlone = (propertyKey: string, ids: readonly number[]) => ({
  imgLogoSrc: Object.fromEntries(ids.map((id) => [id, picturesOf(propertyKey)('logos', 'logo-white.svg')])),
});

/** A distance from the top of a picture that reaches under the phone's status bar. */
export const belowStatusBar = (distance: string): string => `calc(var(--ion-safe-area-top) + ${distance})`;

/** Overlays a header or its toolbar on the image. */
export const overPicture: StyleMap = { position: 'absolute' };

/** A picture without a margin, for buttons that lie over its corners. */
export const edgeToEdge: StyleMap = { margin: '0 0 8px', 'border-radius': '0' };

/** A full-height page whose image takes the space that the tiles leave. */
export const fullPage = {
  wrapperStyle: { display: 'flex', 'flex-direction': 'column' },
  logoWrapperStyle: { ...edgeToEdge, flex: '1 0 auto', height: 'auto' },
} satisfies HomepageRecord;

/** Tiles with square corners and a hairline between them. */
export const mosaic: StyleMap = { '--tiles-inset': '0', '--app-radius': '0', '--tile-gap': '1px' };

/** A background image that covers its box. */
export const cover = (propertyKey: string, file: string): string => `url(${picturesOf(propertyKey)('background', file)}) center / cover`;

/** The same, as the style of the box. Until the image has come, the white logo lies on the property's colour. */
export const backdrop = (propertyKey: string, file: string): StyleMap => ({
  background: `${cover(propertyKey, file)} var(--ion-color-primary)`,
});
