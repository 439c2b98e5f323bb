import type { HomepageRecord } from '../../../configurations/model';
import type { TileLook } from '../../content/tile/tile.component';

/**
 * The look of one home tile. `index` is its position or, in columns, "column.row"; without it no per-position style applies.
 * Per-property styles override per-position styles, which override the styles for all tiles.
 */
export const tileLook = (record: HomepageRecord, propertyId: string, index: number | string = ''): TileLook => ({
  class: `home-tile ${record.homeRootSpecificIndexStyle?.[index] || record.homeRootCssClass || ''}`,
  tile:
    record.homeRootSpecificHotelIdStyle?.[propertyId] ??
    record.homeRootSpedificIndexContainerStyle?.[index] ??
    record.homeRootContainerStyle,
  frame: record.homeRootImageContainerStyle,
  texts:
    record.homeRootTitleContainerSpecificHotelIdStyle?.[propertyId] ??
    record.homeRootSpecificIndexTitleStyle?.[index] ??
    record.homeRootTitleContainerStyle,
  caption: record.homeRootCaptionStyleSpecificHotelId?.[propertyId] ?? record.homeRootCaptionStyle,
  subtitle: record.homeRootSubtitleStyle,
});
