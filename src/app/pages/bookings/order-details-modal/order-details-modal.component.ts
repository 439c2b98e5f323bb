import { Component, computed, inject, input } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { map } from 'rxjs';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import type { NumberOrText } from '../../../models/number-or-text';
import { recordsOf, textOf } from '../../../models/records';
import { UserService } from '../../../services/api/user.service';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { currency } from '../../../services/utils/session/hotel-settings';

/** The lines, notes and total of a food order. */
@Component({
  selector: 'app-order-details-modal',
  imports: [IonButton, IonIcon, LoadStateComponent, SkeletonComponent, TranslatePipe],
  templateUrl: './order-details-modal.component.html',
  styleUrl: './order-details-modal.component.css',
})
export class OrderDetailsModalComponent extends Modal<void> {
  readonly orderId = input.required<NumberOrText>();
  /** The request's `class`. */
  readonly orderType = input<string>();

  private readonly users = inject(UserService);

  protected readonly closeIcon = close;
  protected readonly recordsOf = recordsOf;
  protected readonly order = rxResource({
    params: this.orderId,
    stream: ({ params: id }) =>
      (this.orderType() === 'FacilityFoodService' ? this.users.viewFacilityFoodOrder(id) : this.users.viewRoomServiceOrder(id)).pipe(
        map((reply) => reply?.order ?? undefined),
      ),
  });

  protected readonly failure = computed(() => textOf(this.order.error()?.cause) || undefined);

  /** Prices show as the back end has written them. */
  protected price(amount?: NumberOrText): string {
    return textOf(amount) && `${amount} ${currency()}`;
  }
}
