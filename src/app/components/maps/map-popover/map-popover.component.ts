import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { NavController } from '@ionic/angular/nav-controller';
import { Platform } from '@ionic/angular/platform';
import { environment } from '../../../../environments/environment';
import type { PageTreePoi, PoiCategory } from '../../../models/page-tree';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { openingOf } from './opening';

const { cuisine } = environment.hotelEnvironment.config;

/** The card of a place on a map: opening status, directions and a link to its facility. */
@Component({
  selector: 'app-map-popover',
  imports: [IonButton],
  templateUrl: './map-popover.component.html',
  styleUrl: './map-popover.component.css',
})
export class MapPopoverComponent extends Modal<void> {
  readonly data = input.required<PageTreePoi>();
  readonly category = input<Pick<PoiCategory, 'Title'>>();

  private readonly nav = inject(NavController);
  private readonly platform = inject(Platform);
  private readonly screens = inject(ScreenService);

  protected readonly opening = computed(() => openingOf(this.data().facilityTimetable || []));

  /** Opens the place in the phone's map app. */
  protected onDirections(): void {
    const { latitude, longitude, title } = this.data();
    const place = [latitude, longitude].map(encodeURIComponent).join(',');
    window.open(this.platform.is('ios') ? `maps://?q=${place}` : `geo:0,0?q=${place}(${encodeURIComponent(title)})`, '_system');
  }

  protected async onDetails(): Promise<void> {
    const { facilityId: id, title: restaurant } = this.data();
    if (this.category()?.Title === 'RESTAURANTS') {
      const queryParams = { id, linkNode: cuisine?.cuisineNodeLink, restaurant };
      await this.screens.open('/tabs/home/facility-final', {}, { queryParams });
    } else await this.nav.navigateRoot(['/tabs/home/final-view-holder', { id, viewType: 'final-view-facility' }]);
    await this.close();
  }
}
