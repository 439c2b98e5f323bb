import { Service } from '@angular/core';
import { icon, type LatLngExpression, Marker, marker } from 'leaflet';
import { pictureAddress } from '../backend/addresses';

/** Wraps text in an element, so that Leaflet doesn't render it as HTML. */
export const mapText = (text: string): HTMLElement => Object.assign(document.createElement('span'), { textContent: text });

/** Creates the markers of all maps. It pulls Leaflet in, so only the map view's lazy-loaded part imports it. */
@Service()
export class MapService {
  getMarker(position: LatLngExpression, iconUrl: string): Marker {
    const shadowUrl = pictureAddress('map', 'marker-shadow.png');
    return marker(position, { icon: icon({ iconUrl, shadowUrl, iconSize: [25, 41], iconAnchor: [13, 41], popupAnchor: [1, -35] }) });
  }

  getMarkerForFacility(position: LatLngExpression, iconUrl: string): Marker {
    return this.getMarker(position, iconUrl);
  }

  /** A lower marker without a shadow, for maps of many places. */
  getSmallMarker(position: LatLngExpression, iconUrl: string): Marker {
    return marker(position, { icon: icon({ iconUrl, iconSize: [25, 30], iconAnchor: [13, 30], popupAnchor: [1, -25] }) });
  }

  /** A marker with a permanent tooltip. */
  getMarkerForFacilitiesOrSurroundings(position: LatLngExpression, iconUrl: string, toolTip: string): Marker {
    const labelled = this.getMarker(position, iconUrl);
    labelled.options.riseOnHover = true;
    return labelled.bindTooltip(mapText(toolTip), { permanent: true, opacity: 1, direction: 'top', offset: [0, -41] });
  }
}
