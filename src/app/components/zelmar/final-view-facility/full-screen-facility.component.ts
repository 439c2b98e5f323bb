/*
 * Prepares one facility's pictures, buttons and price for a view that fills the screen, with
 * slider options supplied by the parent. The buttons and the price follow `data` through computed
 * signals. The map is a separate component that is loaded only when the guest asks for it and then
 * opened in a modal centred on the facility.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { mapOutline } from 'ionicons/icons';
import type { SwiperOptions } from 'swiper/types';
import { environment } from '../../../../environments/environment';
import { bookingLinks, buttonLinks, facilityImages } from '../../../models/facility';
import type { FacilityRecord } from '../../../models/facility-record';
import { positionOf } from '../../../models/position';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { ShowToastService } from '../../../services/utils/dialogs/show-toast.service';
import { amountText } from '../../../services/utils/format/prices';
import { FacilityActionsService } from '../../../services/utils/navigation/facility-actions.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';

/** A facility over its own pictures, which fill the screen. */
@Component({
  selector: 'app-full-screen-facility',
  imports: [IonButton, IonIcon, RichTextComponent, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './full-screen-facility.component.html',
  styleUrl: './full-screen-facility.component.css',
})
export class FullScreenFacilityComponent {
  readonly data = input.required<FacilityRecord>();
  readonly slides = input.required<SwiperOptions>();

  protected readonly actions = inject(FacilityActionsService);
  private readonly modals = inject(ModalService);
  private readonly toasts = inject(ShowToastService);

  protected readonly mapStyle = environment.hotelEnvironment.config.finalViewHolder?.finalViewFacilityMapBtnStyle;
  protected readonly mapIcon = mapOutline;
  protected readonly stopped = signal(false);
  protected readonly images = computed(() => facilityImages(this.data()));
  /**
   * Booking links lead and the other buttons follow; their `position` plays no part in this list.
   */
  protected readonly buttons = computed(() => [...bookingLinks(this.data()), ...buttonLinks(this.data())]);
  /**
   * `presentPopover` passes the coordinates on unchecked, so this is what tells whether there is a
   * place to show on a map.
   */
  protected readonly hasPosition = computed(() => !!positionOf(this.data().latitude, this.data().longitude));
  protected readonly amount = computed(() => amountText(this.data().price));

  protected async presentPopover(): Promise<void> {
    // Read before the wait, so the map shows the facility that was on screen at the tap, even if
    // the input changes while the code loads.
    const { latitude, longitude, name } = this.data();
    // The dynamic import keeps the map's code out of this component's bundle. If `load` yields
    // nothing, no modal opens.
    const file = await this.toasts.load(() => import('../../maps/map-preview/map-preview.component'));
    if (file)
      await this.modals.open(file.MapPreviewComponent, { center: { latitude, longitude } }, { cssClass: 'popover_class', label: name });
  }
}
