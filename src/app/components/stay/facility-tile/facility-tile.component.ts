/*
 * Derives what a tile shows from one event record: a picture, a type, a location and a colour for
 * its place. These are computed signals that change with the input, whereas the look depends on
 * the clock and is therefore a method.
 */
import { Component, computed, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { recordsOf } from '../../../models/records';
import type { ReservationEvent } from '../../../models/reservation-event';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { TileComponent } from '../../content/tile/tile.component';
import { pastLook, stayLook } from '../stay-look';

const { colorObject } = environment.hotelEnvironment.config.global;

/** A tile for a facility, restaurant or event, with its type, place and time; listen to its `click`. */
@Component({
  selector: 'app-facility-tile',
  imports: [RichTextComponent, TileComponent],
  templateUrl: './facility-tile.component.html',
  styleUrl: './facility-tile.component.css',
})
export class FacilityTileComponent {
  readonly data = input.required<ReservationEvent>();

  protected readonly image = computed(() => {
    const { coverImage, entityImage1, entityCategoryImage, image } = this.data();
    // The first picture that is set wins; `||` also passes over empty strings.
    return coverImage || entityImage1 || entityCategoryImage || image;
  });
  /**
   * Only the first facility tag is used, but cuisines are joined, such as "Italian, Vegan".
   */
  protected readonly type = computed(() => this.tags('Facilities')[0] || this.data().entityType || this.tags('Cuisine Type').join(', '));
  protected readonly location = computed(() => this.tags('Location')[0]);
  /**
   * The place is lowercased for the lookup, so only lower-case keys of `colorObject` can match.
   */
  protected readonly placeColor = computed(() => colorObject?.[this.data().place?.toLowerCase() ?? '']);

  /** Evaluated on each change detection, since the event may end while the tile is on screen. */
  protected look(): typeof stayLook {
    const { endDateTimestamp } = this.data();
    // The timestamp is in seconds and the clock in milliseconds. An event without an end time
    // never fades.
    return endDateTimestamp && endDateTimestamp * 1000 <= Date.now() ? pastLook : stayLook;
  }

  private tags(category: string): string[] {
    return recordsOf(this.data().entityTags)
      .filter(({ categoryName }) => categoryName === category)
      .map(({ name }) => name ?? '');
  }
}
