/*
 * Presents one place in a dialog and leads on from there. The opening status and the position are
 * derived from the place's data, and the details button picks one of two pages by the category,
 * then closes the card.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { environment } from '../../../../environments/environment';
import type { PageTreePoi, PoiCategory } from '../../../models/page-tree';
import { positionOf } from '../../../models/position';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { DirectionService } from '../../../services/utils/outside/direction.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { openingOf } from './opening';

const { cuisine } = environment.hotelEnvironment.config;

/** The card of a place on a map: opening status, directions and a link to its facility. */
@Component({
  selector: 'app-map-popover',
  imports: [IonButton, IonIcon, TranslatePipe],
  templateUrl: './map-popover.component.html',
  styleUrl: './map-popover.component.css',
})
export class MapPopoverComponent extends Modal<void> {
  readonly data = input.required<PageTreePoi>();
  readonly category = input<Pick<PoiCategory, 'Title'>>();

  private readonly nav = inject(NavController);
  private readonly screens = inject(ScreenService);
  protected readonly directions = inject(DirectionService);

  protected readonly closeIcon = close;
  /**
   * The clock is no signal: the status is worked out once for the given place and doesn't change
   * while the card stays open. A place without a timetable gets neither status nor hours.
   */
  protected readonly opening = computed(() => openingOf(this.data().facilityTimetable || []));
  protected readonly position = computed(() => positionOf(this.data().latitude, this.data().longitude));

  /**
   * The card closes only after the navigation has settled. If that fails with an error, it stays
   * open.
   */
  protected async onDetails(): Promise<void> {
    const { facilityId: id, title: restaurant } = this.data();
    // Restaurants have a page of their own, which takes its values as query parameters. Places of
    // other categories, or without one, go to the general facility page, opened as a new root with
    // the values in the path.
    if (this.category()?.Title === 'RESTAURANTS') {
      const queryParams = { id, linkNode: cuisine?.cuisineNodeLink, restaurant };
      await this.screens.open('/tabs/home/facility-final', {}, { queryParams });
    } else await this.nav.navigateRoot(['/tabs/home/final-view-holder', { id, viewType: 'final-view-facility' }]);
    await this.close();
  }
}
