/*
 * Draws a facility as a tile and opens its detail screen on a tap. Before navigating, it replaces
 * the group held by NodeLinksService with one that contains just the tapped facility. The id in
 * the navigation parameters therefore matches the sole entry of that shared group.
 */
import { Component, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { FacilityRecord } from '../../../models/facility-record';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { extraPictures } from '../extra-pictures';

const { scrollViewHolder = {} } = environment.hotelEnvironment.config;

/** A facility of a group that has a single category. */
@Component({
  selector: 'app-scroll-view-single-facility-group',
  imports: [TileComponent],
  template: `
    @if (data(); as facility) {
      <app-tile
        [image]="isImageEnabled ? facility.image : null"
        [caption]="facility.name"
        [subtitle]="facility.subtitle"
        [look]="look"
        (click)="goToNextPage(facility)"
      />
    }
  `,
  styleUrl: '../list-tile.css',
})
export class ScrollViewSingleFacilityGroupComponent {
  readonly data = input<FacilityRecord>();

  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);

  protected readonly isImageEnabled = !scrollViewHolder.singleFacilityHideImage;
  /**
   * One configured style serves both the caption and the subtitle, so a change to it alters both
   * texts.
   */
  protected readonly look: TileLook = {
    tile: scrollViewHolder.singleFacilityContainer,
    image: scrollViewHolder.singleFacilityImageStyle,
    caption: scrollViewHolder.singleFacilityCaptionStyle,
    subtitle: scrollViewHolder.singleFacilityCaptionStyle,
    extras: extraPictures(scrollViewHolder, scrollViewHolder.singleFacilitypCustomImgStyle),
  };

  protected goToNextPage(facility: FacilityRecord): void {
    // Has to precede the navigation, so that the group is in place when the next screen is
    // created. The facility is wrapped in a list because a group holds its facilities as an array.
    this.nodeLinks.facilityGroup = { facilities: [facility] };
    void this.screens.open('/tabs/home/final-view-holder', { id: facility.id, viewType: 'facility-group' });
  }
}
