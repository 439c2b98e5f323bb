/*
 * Draws a facility of an opened group as a list tile whose second line is computed from the
 * record. The tile's look is fixed when the component is created, while the row style and the
 * second line follow the inputs. A tap opens the detail screen by the facility's id.
 */
import { Component, computed, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { FacilityRecord } from '../../../models/facility-record';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { extraPictures } from '../extra-pictures';

const { scrollViewHolder = {} } = environment.hotelEnvironment.config;

/** A facility of an opened group, with its subtitle or else its duration and price. */
@Component({
  selector: 'app-scroll-view-facility-group',
  imports: [TileComponent],
  template: `
    @if (data(); as facility) {
      <app-tile
        [class]="rowClass()"
        [image]="isImageEnabled ? facility.image : null"
        [caption]="facility.name"
        [subtitle]="subtitle()"
        [look]="look"
        (click)="goToNextPage(facility)"
      />
    }
  `,
  styleUrl: '../list-tile.css',
})
export class ScrollViewFacilityGroupComponent {
  readonly data = input<FacilityRecord>();
  /** Its position in the list. */
  readonly index = input(0);

  private readonly screens = inject(ScreenService);

  protected readonly isImageEnabled = !scrollViewHolder.facilityGroupHideImage;
  /**
   * Index 0 is the first row and so takes the odd style; index 1 takes the even one.
   */
  protected readonly rowClass = computed(() => (this.index() % 2 ? scrollViewHolder.titleEvenStyle : scrollViewHolder.titleOddStyle) ?? '');
  /**
   * The facility's own subtitle wins. Otherwise "50 min" with a price of 80 and the currency €
   * gives "50 min/80€". A price of 0 is still shown, as "/0€", whereas null, undefined or an empty
   * string adds nothing. Without a duration the price is left out too.
   */
  protected readonly subtitle = computed(() => {
    const { subtitle, duration, price } = this.data() ?? {};
    const cost = (price ?? '') === '' ? '' : `/${price}${currency()}`;
    return subtitle || (duration && `${duration}${cost}`);
  });
  protected readonly look: TileLook = {
    tile: scrollViewHolder.facilityGroupStyle,
    frame: scrollViewHolder.facilityGroupImageStyle,
    texts: scrollViewHolder.facilityGroupTitleContainerStyle,
    caption: scrollViewHolder.facilityGroupCaptionStyle,
    subtitle: scrollViewHolder.facilityGroupSubtitleStyle,
    extras: extraPictures(scrollViewHolder, scrollViewHolder.facilityGroupCustomImgStyle),
  };

  protected goToNextPage({ id }: FacilityRecord): void {
    // The view type tells this request apart from that of an ordinary facility, which goes to the
    // same path without one.
    void this.screens.open('/tabs/home/final-view-holder', { id, viewType: 'facility-group' });
  }
}
