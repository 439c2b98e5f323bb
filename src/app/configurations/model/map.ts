import type { ByProperty, StyleMap } from './values';

/** Latitude and longitude of two opposite corners. */
export type OverlayBox = readonly [readonly [number, number], readonly [number, number]];

export interface MapRecord {
  readonly initializeZoom?: number;
  readonly lat?: number;
  readonly lon?: number;
  /** URL template of the map tiles. */
  readonly mapLink?: string;
  readonly attribution?: string;
  readonly slidesPerView?: number;
  /** Pins of the area map offer directions in a pop-up instead of the place's page, and there is no category bar. */
  readonly pinsWithDirections?: boolean;
  readonly disableCategoriesButton?: boolean;
  readonly cssClassName?: string;
  readonly supermapToolbarStyle?: StyleMap;
  /** URL prefixes for pins, category icons and images; "{{HOTELID}}" is replaced by the selected property's id. */
  readonly imgSrc?: string;
  readonly imgSrcCat?: string;
  readonly imgSrcPois?: string;

  /** The node that the resort map shows when the URL names none; the points-of-interest map always shows it. */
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
