/*
 * Draws a place or a category of places as a tile, adding the walking icon and the kilometres when
 * the entry has a distance. The entry's type decides what a tap does: a single place opens the
 * detail screen, and anything else opens a further list for the same node.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { walk } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import type { NodeButton } from '../../../models/node-button';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { screenNode } from '../screen-node';

const { scrollViewHolder = {} } = environment.hotelEnvironment.config;

/** A place with its distance, or a category of places. */
@Component({
  selector: 'app-scroll-poi-view',
  imports: [IonIcon, TileComponent, TranslatePipe],
  template: `
    @if (data(); as place) {
      <app-tile
        [class.distance-on-band]="config.distanceOnBand"
        [image]="image()"
        [caption]="place.title?.toString()"
        [look]="look"
        (click)="goToNextPage(place)"
      >
        @if (place.kms) {
          <span class="distance" [style]="config.poiSubtitleStyle">
            <ion-icon [icon]="icon" aria-hidden="true" />{{ place.kms }} {{ 'Common.Km_from' | translate }}
          </span>
        }
      </app-tile>
    }
  `,
  styleUrls: ['../list-tile.css', './scroll-poi-view.component.css'],
})
export class ScrollPoiViewComponent {
  readonly data = input<NodeButton>();

  private readonly screens = inject(ScreenService);
  /**
   * Kept for the tap on a category, whose next list is requested by this node's id together with
   * the category's index.
   */
  private readonly zelmarId = screenNode();

  protected readonly config = scrollViewHolder;
  protected readonly icon = walk;
  /**
   * An entry may hold one picture or a list of them. Wrapping and flattening treats both alike:
   * "a.jpg" and ["a.jpg", "b.jpg"] each give "a.jpg", and a missing picture or an empty list gives
   * undefined.
   */
  protected readonly image = computed(() => [this.data()?.image].flat()[0]);
  protected readonly look: TileLook = {
    tile: scrollViewHolder.poiContainerStyle,
    frame: scrollViewHolder.scrollPoiImageContainerStyle,
    image: scrollViewHolder.scrollPoiImageStyle,
    texts: scrollViewHolder.poiTitleContainerStyle,
    caption: scrollViewHolder.poiTitleStyle,
  };

  protected goToNextPage({ type, title, latitude, longitude, index }: NodeButton): void {
    if (type === 'poiFinal') {
      // A place is passed on by title and coordinates rather than by an id.
      void this.screens.open('/tabs/home/final-view-holder', { poiTitle: title, latitude, longitude, viewType: 'final-view-pois' });
    } else {
      // The index identifies the category within the node, so it has to match the category's
      // position there and not a position in a filtered or sorted list.
      void this.screens.open('/tabs/home/scroll-view-holder', { data: this.zelmarId, viewType: 'poiScroll', index, caption: title });
    }
  }
}
