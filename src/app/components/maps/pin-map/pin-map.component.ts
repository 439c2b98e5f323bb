import { Component, computed, input } from '@angular/core';
import type { NumberOrText } from '../../../models/number-or-text';
import { positionOf } from '../../../models/position';
import { pictureAddress } from '../../../services/utils/backend/addresses';
import { injectTexts } from '../../../services/utils/language/texts';
import type { MapPin } from '../map-view/map-layers';
import { MapViewComponent } from '../map-view/map-view.component';

/** A place on a map. */
export interface Pin {
  readonly latitude?: NumberOrText | null;
  readonly longitude?: NumberOrText | null;
  /** Shows above the pin. */
  readonly label?: string;
  /** Marks the guest's position rather than a destination. */
  readonly guest?: boolean;
}

/** A small map around the first of its pins. Pins without a position are left out, and without any pin there is no map. */
@Component({
  selector: 'app-pin-map',
  imports: [MapViewComponent],
  template: `
    @if (places()[0]; as first) {
      <app-map-view [center]="first.position" [zoom]="zoom()" [pins]="places()" />
    }
  `,
  styles: `
    :host {
      display: block;
    }

    app-map-view {
      min-height: 240px;
    }
  `,
})
export class PinMapComponent {
  readonly pins = input.required<readonly Pin[]>();
  readonly zoom = input(14);

  private readonly text = injectTexts();

  protected readonly places = computed(() =>
    this.pins().flatMap(({ latitude, longitude, label, guest }): MapPin[] => {
      const position = positionOf(latitude, longitude);
      if (!position) return [];
      if (guest) return [{ position, icon: pictureAddress('map', 'pointArrow.png'), name: this.text('maps.guest') }];
      return [
        { position, icon: pictureAddress('map', 'placeholder.png'), kind: 'facility', name: label, label: label ? 'popup' : undefined },
      ];
    }),
  );
}
