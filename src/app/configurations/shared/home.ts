import { picturesOf } from '../../../environments/pictures';
import type { ByProperty, HomepageRecord, StyleMap } from '../model';

const forEach = <T>(files: ByProperty<string>, change: (file: string) => T): ByProperty<T> =>
  Object.fromEntries(Object.entries(files).map(([id, file]) => [id, change(file)]));

/** A photo of each property, with the property's white logo over it. */
export const logoOnPhoto = (propertyKey: string, photos: ByProperty<string>) => {
  const picture = picturesOf(propertyKey);
  return {
    imgLogoSrc: forEach(photos, (file) => picture('root', file)),
    imgLogoSrcLayer: forEach(photos, () => picture('logos', 'logo-white.svg')),
  } satisfies HomepageRecord;
};

/** The white logo, the same for each property, over whatever photos the page tree brings. */
export const logoAlone = (propertyKey: string, ids: readonly number[]) => ({
  imgLogoSrc: Object.fromEntries(ids.map((id) => [id, picturesOf(propertyKey)('logos', 'logo-white.svg')])),
});

/** Lays a header, or the bar in it, over the picture, with its buttons on light discs. */
export const overPicture: StyleMap = { position: 'absolute', '--button-ground': 'var(--app-disc)' };

/** A picture without a margin, for buttons that lie over its corners. */
export const edgeToEdge: StyleMap = { margin: '0 0 8px', 'border-radius': '0' };

/** A page that fills the screen: its picture takes what the tiles leave. */
export const fullPage = {
  wrapperStyle: { display: 'flex', 'flex-direction': 'column' },
  logoWrapperStyle: { ...edgeToEdge, flex: '1 0 auto', height: 'auto' },
} satisfies HomepageRecord;

/** Tiles with square corners and a hairline between them. */
export const mosaic: StyleMap = { '--tiles-inset': '0', '--app-radius': '0', '--tile-gap': '1px' };

/** A darkened picture behind everything, for white texts. */
export const dimmed = (propertyKey: string, file: string): StyleMap => ({
  background: `linear-gradient(rgb(0 0 0 / 50%), rgb(0 0 0 / 50%)), url(${picturesOf(propertyKey)('background', file)}) center / cover`,
});
