import type { ScrollViewHolderRecord, StyleMap } from '../../configurations/model';
import type { TileLook } from '../content/tile/tile.component';

/** The picture, such as an arrow, that a property adds to all its tiles. */
export const extraPictures = (
  { customImage, customImageSrc }: Pick<ScrollViewHolderRecord, 'customImage' | 'customImageSrc'>,
  style?: StyleMap,
): TileLook['extras'] => (customImage && customImageSrc ? [{ src: customImageSrc, style }] : []);
