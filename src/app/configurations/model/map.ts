import type { ByProperty, StyleMap } from './values';

/** Latitude and longitude of two opposite corners. */
export type OverlayBox = readonly [readonly [number, number], readonly [number, number]];

export interface MapRecord {
  readonly initializeZoom?: number;
  readonly lat?: number;
  readonly lon?: number;
  /** Address template of the tiles. */
  readonly mapLink?: string;
  readonly attribution?: string;
  readonly slidesPerView?: number;
  readonly disableCategoriesButton?: boolean;
  readonly cssClassName?: string;
  readonly supermapToolbarStyle?: StyleMap;
  /** What stands before the file names of pins, category icons and pictures; "{{HOTELID}}" is the chosen property. */
  readonly imgSrc?: string;
  readonly imgSrcCat?: string;
  readonly imgSrcPois?: string;

  /** The page-tree node that the resort map shows when its address names none, and the points-of-interest map always. */
  readonly superMapId?: number;
  readonly resortMapData?: ByProperty<{ readonly imageName: string; readonly coordinates: OverlayBox }>;
  readonly resortMapCoordinates?: OverlayBox;
  readonly resortMapCssClassName?: string;
  readonly navigationIconOnMap?: boolean;
  readonly hideTabBar?: boolean;

  readonly poiMapZoom?: number;
  readonly poiMapOverlayCoordinates?: OverlayBox;
  readonly hidePoiMapBack?: boolean;
  readonly poiMapTypeTile?: StyleMap;
  readonly poiMapSelectedTypeTile?: StyleMap;
}
