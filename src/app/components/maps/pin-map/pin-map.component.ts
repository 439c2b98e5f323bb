import { afterRenderEffect, Component, computed, ElementRef, inject, input, viewChild, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, tileLayer } from 'leaflet';
import { settings } from '../../../../environments/settings';
import { NumberOrText } from '../../../models/number-or-text';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { MapService, mapText } from '../../../services/utils/view/map.service';

/** A place on a map. */
export interface Pin {
  readonly latitude?: NumberOrText | null;
  readonly longitude?: NumberOrText | null;
  /** Shows above the pin. */
  readonly label?: string;
  /** Marks the guest's position rather than a destination. */
  readonly guest?: boolean;
}

const position = ({ latitude, longitude }: Pin): [number, number] => [Number(latitude || NaN), Number(longitude || NaN)];

/** A small map around the first of its pins. Pins without a position are left out, and without any pin there is no map. */
@Component({
  selector: 'app-pin-map',
  imports: [TranslatePipe],
  template: `
    @if (places().length) {
      <div #map class="pin-map" role="region" [attr.aria-label]="'general.map' | translate"></div>
      <small class="pin-map-credit">{{ credit }}</small>
    }
  `,
  styleUrl: './pin-map.component.css',
  // Leaflet creates its own DOM elements.
  encapsulation: ViewEncapsulation.None,
})
export class PinMapComponent {
  readonly pins = input.required<readonly Pin[]>();
  readonly zoom = input(14);

  private readonly markers = inject(MapService);
  private readonly element = viewChild<ElementRef<HTMLElement>>('map');

  protected readonly credit = settings.map.credit;
  protected readonly places = computed(() => this.pins().filter((pin) => position(pin).every(Number.isFinite)));

  constructor() {
    afterRenderEffect((onCleanup) => {
      const [first, element] = [this.places()[0], this.element()?.nativeElement];
      if (!first || !element) return;

      const view = map(element, { center: position(first), zoom: this.zoom(), attributionControl: false });
      tileLayer(settings.map.tiles, { maxZoom: 18 }).addTo(view);
      for (const pin of this.places()) {
        const marker = this.markers
          .getMarker(position(pin), pictureAddress('map', pin.guest ? 'pointArrow.png' : 'placeholder.png'))
          .addTo(view);
        if (pin.label) marker.bindPopup(mapText(pin.label), { autoClose: false }).openPopup();
      }

      // A page or dialog that is still opening has no size yet.
      const resize = new ResizeObserver(() => view.invalidateSize());
      resize.observe(element);
      onCleanup(() => {
        resize.disconnect();
        view.remove();
      });
    });
  }
}
