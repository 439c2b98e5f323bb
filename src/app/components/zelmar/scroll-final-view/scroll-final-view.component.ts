/*
 * Draws a facility as a list tile, with its opening hours where the configuration asks for them
 * and the record has them. The style set is picked once from the current node, while the row style
 * follows the position in the list. A tap hands the whole record to NodeLinksService and then
 * opens the detail screen.
 */
import { Component, computed, inject, input } from '@angular/core';
import { environment } from '../../../../environments/environment';
import type { FacilityRecord } from '../../../models/facility-record';
import { NodeLinksService } from '../../../services/api/node-links.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { TileComponent, type TileLook } from '../../content/tile/tile.component';
import { extraPictures } from '../extra-pictures';
import { screenNode } from '../screen-node';

const { finalViewHolder: config = {} } = environment.hotelEnvironment.config;

/**
 * Built once when the module loads and shared by all instances and by both looks, so it must not
 * be changed in place.
 */
const extras = extraPictures(config, config.customImageStyle);

/** A facility of a category. */
@Component({
  selector: 'app-scroll-final-view',
  imports: [RichTextComponent, TileComponent],
  template: `
    @if (data(); as facility) {
      <app-tile
        [class]="rowClass()"
        [image]="facility.image"
        [caption]="facility.name"
        [subtitle]="facility.subtitle"
        [look]="look"
        (click)="goToNextPage(facility)"
      >
        @if (config.showWorkingHours && facility.workingHoursDescription) {
          <app-rich-text [html]="facility.workingHoursDescription" [style]="config.workingHoursStyle" />
        }
      </app-tile>
    }
  `,
  styleUrl: '../list-tile.css',
})
export class ScrollFinalViewComponent {
  readonly data = input<FacilityRecord>();
  /** Its position in the list. */
  readonly index = input(0);

  private readonly nodeLinks = inject(NodeLinksService);
  private readonly screens = inject(ScreenService);

  protected readonly config = config;
  /**
   * Positions count from 0 but rows from 1: index 0 is the first row and takes oddStyle, index 1
   * takes evenStyle. An unset style gives an empty class.
   */
  protected readonly rowClass = computed(() => (this.index() % 2 ? config.evenStyle : config.oddStyle) ?? '');
  /**
   * The second set applies as a whole: a style missing there stays undefined and does not fall
   * back to the first. The picture style and the extras are common to both.
   */
  protected readonly look: TileLook = config.secondStyleIds?.includes(screenNode())
    ? {
        tile: config.secondItemStyle,
        frame: config.secondImageContainerStyle,
        image: config.imageStyle,
        texts: config.secondTitleContainerStyle,
        caption: config.secondCaptionStyle,
        subtitle: config.secondSubtitleStyle,
        extras,
      }
    : {
        tile: config.itemStyle,
        frame: config.imageContainerStyle,
        image: config.imageStyle,
        texts: config.titleContainerStyle,
        caption: config.captionStyle,
        subtitle: config.subtitleStyle,
        extras,
      };

  protected goToNextPage(facility: FacilityRecord): void {
    // Stored before the navigation starts, so the record is already in the shared service when the
    // next screen is created; the parameters carry just its id and link node.
    this.nodeLinks.finalViewFacility = facility;
    void this.screens.open('/tabs/home/final-view-holder', { id: facility.id, linkNode: facility.linkNode });
  }
}
