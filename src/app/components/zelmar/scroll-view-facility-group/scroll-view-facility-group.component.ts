import { Component, computed, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { FacilityRecord } from '../../../models/facility-record';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { extraPictures } from '../extra-pictures';

const { hotelEnvironment } = environment;
const { hotelName } = hotelEnvironment;
const { scrollViewHolder = {} } = hotelEnvironment.config;

/** The look of the tile by property key. */
const CLASSES: Readonly<Record<string, string>> = {
  selvarin: 'capitals',
  gorvath: 'capitals',
  halvesk: 'capitals',
  mirandelCollection: 'capitals',
  tamsora: 'capitals caption-tamsora',
  pemmory: 'capitals caption-pemmory',
  quellis: 'caption-quellis',
  querrow: 'caption-quellis',
};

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
  styleUrls: ['../list-tile.css', './scroll-view-facility-group.component.css'],
})
export class ScrollViewFacilityGroupComponent {
  readonly data = input<FacilityRecord>();
  /** Its position in the list. */
  readonly index = input(0);

  private readonly screens = inject(ScreenService);

  protected readonly isImageEnabled = !scrollViewHolder.facilityGroupHideImage && hotelName !== 'pemmory';
  protected readonly rowClass = computed(
    () => `${CLASSES[hotelName] ?? ''} ${(this.index() % 2 ? scrollViewHolder.titleEvenStyle : scrollViewHolder.titleOddStyle) ?? ''}`,
  );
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
    void this.screens.open('/tabs/home/final-view-holder', { id, viewType: 'facility-group' });
  }
}
