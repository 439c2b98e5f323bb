import { inject } from '@angular/core';
import { control, imageOverlay, layerGroup, type Map, map, type Marker, tileLayer } from 'leaflet';
import type { Position } from '../../../models/position';
import { injectTexts } from '../../../services/utils/language/texts';
import { MapService, mapText } from '../../../services/utils/view/map.service';
import { wantsLessMotion } from '../../../services/utils/view/motion';
import type { MapOverlay, MapPin, MapTiles } from './map-layers';

interface MapStart {
  readonly tiles: MapTiles;
  readonly center: Position;
  readonly zoom: number;
  readonly zoomButtons: boolean;
  readonly onZoom: (zoom: number) => void;
}

/** One Leaflet map. This module pulls the library in: only the map view loads it, lazily. Create it in an injection context. */
export class LeafletMap {
  private readonly markers = inject(MapService);
  private readonly text = injectTexts();

  private readonly map: Map;
  private readonly overlay = layerGroup();
  private readonly pins = layerGroup();
  private isZooming = false;

  constructor(element: HTMLElement, { tiles, center, zoom, zoomButtons, onZoom }: MapStart) {
    const layers = [tileLayer(tiles.tiles, { maxZoom: tiles.maxZoom ?? 18, noWrap: tiles.noWrap }), this.overlay, this.pins];
    this.map = map(element, { center: [...center], zoom, layers, attributionControl: false, zoomControl: false, trackResize: false });
    this.map.on('zoomstart', () => (this.isZooming = true));
    this.map.on('zoomend', () => {
      this.isZooming = false;
      onZoom(this.map.getZoom());
    });
    if (zoomButtons) control.zoom({ zoomInTitle: this.text('maps.zoomIn'), zoomOutTitle: this.text('maps.zoomOut') }).addTo(this.map);
  }

  showOverlay(overlay?: MapOverlay): void {
    this.overlay.clearLayers();
    if (overlay) imageOverlay(overlay.image, [[...overlay.box[0]], [...overlay.box[1]]]).addTo(this.overlay);
  }

  showPins(pins: readonly MapPin[]): void {
    this.pins.clearLayers();
    for (const pin of pins) {
      const marker = this.markerOf(pin).addTo(this.pins);
      if (pin.label === 'popup') marker.openPopup();
    }
  }

  panTo(center: Position): void {
    // At its end, a zoom would undo the move.
    if (this.isZooming) this.map.once('zoomend', () => this.panTo(center));
    else this.map.panTo([...center], { animate: !wantsLessMotion() });
  }

  flyTo(center: Position, zoom: number): void {
    this.map.flyTo([...center], zoom, { animate: !wantsLessMotion() });
    // A flight gives way to the next move, and then never reports its end.
    this.isZooming = false;
  }

  resize(): void {
    this.map.invalidateSize();
  }

  remove(): void {
    // Leaflet ends a zoom animation on a timer, which throws if the map is gone by then.
    Object.assign(this.map, { _animatingZoom: false });
    this.map.off('zoomend').remove();
  }

  private markerOf(pin: MapPin): Marker {
    const { label, tap, button } = pin;
    const name = pin.name || this.text('maps.place');
    const marker = this.plainMarker(pin, name);
    const isControl = !!(tap ?? button) || label === 'popup';
    Object.assign(marker.options, { alt: name, keyboard: isControl, interactive: isControl });

    if (label === 'popup') marker.bindPopup(mapText(name), { autoClose: false });
    if (button) this.bindButton(marker, name, button);
    if (tap) marker.on('click', tap);
    // Leaflet gives a pin the role of a button, but not its keys.
    return marker.on('keydown', ({ originalEvent }) => {
      if (!['Enter', ' '].includes(originalEvent.key)) return;
      originalEvent.preventDefault();
      if (tap) tap();
      else marker.togglePopup();
    });
  }

  private plainMarker({ position, icon, kind, label }: MapPin, name: string): Marker {
    if (kind === 'small') return this.markers.getSmallMarker([...position], icon);
    if (kind === 'facility') return this.markers.getMarkerForFacility([...position], icon);
    if (label === 'permanent') return this.markers.getMarkerForFacilitiesOrSurroundings([...position], icon, name);
    return this.markers.getMarker([...position], icon);
  }

  private bindButton(marker: Marker, name: string, { text, tap }: NonNullable<MapPin['button']>): void {
    const button = Object.assign(document.createElement('button'), { type: 'button', className: 'directions', textContent: text });
    const content = document.createElement('div');
    content.append(mapText(name), button);
    // A closed pop-up stays in the page while it fades out.
    button.addEventListener('click', () => marker.isPopupOpen() && tap());
    // The pop-up follows the last pin in the tab order, so the focus is taken there and back.
    button.addEventListener('keydown', ({ key }) => key === 'Escape' && marker.closePopup().getElement()?.focus());
    marker.bindPopup(content).on('popupopen', () => button.focus({ preventScroll: true }));
  }
}
