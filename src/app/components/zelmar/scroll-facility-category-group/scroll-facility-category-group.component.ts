/*
 * Draws a facility category as a tile styled by the property's configuration, and decides where a
 * tap leads. A group with a single facility may go straight to a screen from the configured
 * dictionary. Otherwise the node id taken from the route selects between two calls of the
 * navigation service.
 */
import { Component, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { FacilityGroup } from '../../../models/node-link';
import { NavigationService } from '../../../services/utils/navigation/navigation.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { extraPictures } from '../extra-pictures';
import { screenNode } from '../screen-node';

/**
 * The empty default lets a property leave out the whole section: the style lookups below then give
 * undefined instead of throwing.
 */
const { global, scrollViewHolder = {} } = environment.hotelEnvironment.config;

/** One category of a group of facilities. */
@Component({
  selector: 'app-scroll-facility-category-group',
  imports: [TileComponent],
  template: `
    @if (data(); as group) {
      <app-tile
        [class.coloured]="group.category_button_color && !group.image"
        [style.--tile-ground]="group.category_button_color"
        [image]="group.image"
        [caption]="isCaptionEnabled ? group.name : null"
        [subtitle]="group.subtitle"
        [label]="isCaptionEnabled ? null : group.name"
        [look]="look"
        (click)="goToNextPage(group)"
      />
    }
  `,
  styleUrls: ['../list-tile.css', './scroll-facility-category-group.component.css'],
})
export class ScrollFacilityCategoryGroupComponent {
  readonly data = input<FacilityGroup>();

  private readonly navigation = inject(NavigationService);
  private readonly screens = inject(ScreenService);
  /**
   * Must stay a field initialiser, because screenNode calls inject. It reads a route snapshot, so
   * the id is fixed for the life of this instance.
   */
  private readonly zelmarId = screenNode();

  /**
   * With captions off, the template passes the group's name as the tile's label instead, so the
   * name still reaches the tile.
   */
  protected readonly isCaptionEnabled = !scrollViewHolder.disableFacilityCategoryGroupCaption;
  protected readonly look: TileLook = {
    tile: scrollViewHolder.facilityCategoryGroupStyle,
    frame: scrollViewHolder.facilityCategoryGroupImageStyle,
    texts: scrollViewHolder.facilityCategoryTitleContainerStyle,
    caption: scrollViewHolder.facilityCategoryCaptionStyle,
    subtitle: scrollViewHolder.facilityCategorySubtitleStyle,
    extras: extraPictures(scrollViewHolder, scrollViewHolder.categoryGroupCustomImgStyle),
  };

  protected goToNextPage(group: FacilityGroup): void {
    const [only, ...others] = group.facilities ?? [];
    // The shortcut needs the setting, at most one facility and an entry under that facility's id.
    // A group without facilities looks up NaN, which normally finds nothing, so it falls through
    // to the branches below.
    const service = global.dictionaryOfFacilities && !others.length && global.dictionary?.[Number(only?.id)];
    if (service) void this.screens.open(service);
    else if (this.zelmarId) this.navigation.onCreateObjectForNavigation(this.zelmarId, group);
    else this.navigation.onSelectItem({ group: { viewType: 'facilitycategorygroup' }, item: group });
  }
}
