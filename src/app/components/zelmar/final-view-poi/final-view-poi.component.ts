/*
 * Presents a point of interest with its photos as slides, a pin on a map and a way to start
 * directions. Everything comes from the one `data` input, whose fields are loosely typed because
 * they may stem from URL parameters. They are therefore normalised where they are read: images to
 * a list, the title to text and coordinates to numbers.
 */
import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { compassOutline } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import type { NodeButton } from '../../../models/node-button';
import type { Html } from '../../../models/page-tree';
import { pictureName } from '../../../models/page-tree';
import { positionOf } from '../../../models/position';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { DirectionService } from '../../../services/utils/outside/direction.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';
import { poiPhoto } from '../../maps/map-pictures';
import { PinMapComponent } from '../../maps/pin-map/pin-map.component';
import { FontSizeComponent } from '../font-size/font-size.component';

/** A point of interest, from a list or from URL parameters. */
export interface Poi extends Pick<NodeButton, 'title' | 'image' | 'latitude' | 'longitude' | 'kms'> {
  readonly text?: string | Html;
}

const { config, dynamicFonts } = environment.hotelEnvironment;

/** A point of interest near the property, with its distance and directions. */
@Component({
  selector: 'app-final-view-poi',
  imports: [FontSizeComponent, IonButton, IonIcon, PinMapComponent, RichTextComponent, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './final-view-poi.component.html',
  styleUrl: './final-view-poi.component.css',
})
export class FinalViewPoiComponent implements OnInit {
  readonly data = input.required<Poi>();

  private readonly analytics = inject(FirebaseAnalyticsService);
  private readonly directions = inject(DirectionService);

  protected readonly hasFontSize = !!dynamicFonts;
  /**
   * Either class may be undefined, since a property's configuration can lack `finalViewHolder`.
   */
  protected readonly classes = { top: config.finalViewHolder?.finalViewPoiTopCssClass, text: config.finalViewHolder?.finalViewPoiCssClass };
  protected readonly compass = compassOutline;

  protected readonly fontSize = signal<number | undefined>(undefined);
  /**
   * Wrapping and flattening treats a missing image, a single one and a list alike: one image on
   * its own gives the same result as a list of one. Entries without a picture name are dropped
   * before `poiPhoto` sees them.
   */
  protected readonly images = computed(() => [this.data().image ?? []].flat().filter(pictureName).map(poiPhoto));
  /**
   * Slides count from zero, so the show opens on the second picture when there are several.
   */
  protected readonly slides = computed(() => ({ initialSlide: 1, speed: 400, autoplay: true, pagination: this.images().length > 1 }));
  /**
   * Coordinates that `positionOf` rejects give an empty list, so the map gets no misplaced pin. A
   * missing title gives an empty label.
   */
  protected readonly pins = computed(() => {
    const { latitude, longitude, title } = this.data();
    return positionOf(latitude, longitude) ? [{ latitude, longitude, label: String(title ?? '') }] : [];
  });

  ngOnInit(): void {
    const title = String(this.data().title ?? '');
    // Each run of white space becomes one underscore, so "Old Town Gate" is reported as
    // "old_town_gate page".
    this.analytics.setScreenName(`${title.replace(/\s+/g, '_').toLowerCase()} page`);
  }

  protected navigate(): Promise<void> {
    const { latitude, longitude } = this.data();
    // URL parameters are text, so the coordinates are converted before they are handed over.
    return this.directions.navigateTo({ lat: Number(latitude), lon: Number(longitude) });
  }
}
