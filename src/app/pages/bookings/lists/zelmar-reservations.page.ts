import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import { globalVariables } from '../../../configurations/global-variables';
import type { GuestRequestRecord } from '../../../models/my-bookings/guest-request-record';
import { textOf } from '../../../models/records';
import { isAccepted, outcomeOf } from '../../../models/result-envelope';
import { UserService } from '../../../services/api/user.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { textByLanguage } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { BookingCardComponent } from '../card/booking-card.component';
import { OrderDetailsModalComponent } from '../order-details-modal/order-details-modal.component';
import { NEW_TIME, requests } from '../providers/requests';
import { BookingList } from './booking-list';
import { BookingListComponent } from './booking-list.component';

/** The guest's requests and orders in the property's own back end. */
@Component({
  selector: 'app-zelmar-reservations',
  imports: [BookingCardComponent, BookingListComponent, IonButton, TranslatePipe],
  template: `
    <app-booking-list [list]="list">
      @for (item of list.items(); track item.id) {
        @let request = item.entry;
        <app-booking-card [card]="item.card">
          @if (textOf(request.id)) {
            @if (item.card.status && request.status === NEW_TIME) {
              <ion-button size="small" (click)="answerNewTime(request, 'yes')">{{ 'Common.Accept' | translate }}</ion-button>
              <ion-button size="small" fill="outline" (click)="answerNewTime(request, 'no')">{{ 'Common.Deny' | translate }}</ion-button>
            }
            @if (!config?.hideContactButton) {
              <ion-button size="small" fill="clear" (click)="goToChat(request)">{{ 'Contact.Contact' | translate }}</ion-button>
            }
            @if (request.class === 'RoomService' || request.class === 'FacilityFoodService') {
              <ion-button size="small" fill="outline" (click)="showOrderDetails(request)">
                {{ 'MyBookings.ViewOrder' | translate }}
              </ion-button>
            }
          }
        </app-booking-card>
      }
    </app-booking-list>
  `,
})
export class ZelmarReservationsPage {
  private readonly alerts = inject(AlertService);
  private readonly modals = inject(ModalService);
  private readonly screens = inject(ScreenService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly config = environment.hotelEnvironment.config.roomService;
  protected readonly list = new BookingList(requests);
  protected readonly NEW_TIME = NEW_TIME;
  protected readonly textOf = textOf;

  protected answerNewTime({ id }: GuestRequestRecord, answer: 'yes' | 'no'): void {
    this.list.send(this.users.acceptRequest(id, answer), (reply) => ({
      header: 'Information',
      message: outcomeOf(reply)?.msg || (isAccepted(reply) ? undefined : textByLanguage(globalVariables.globalErrorMap)),
    }));
  }

  protected goToChat({ id, title, withContact, withoutContactMessage }: GuestRequestRecord): void {
    if (withContact === false) this.alerts.presentAlertMessage('', textOf(withoutContactMessage) || this.text('MyBookings.noContact'));
    else void this.screens.open('/chat', { requestId: id, from: 'booking', caption: textOf(title) || undefined });
  }

  protected showOrderDetails(request: GuestRequestRecord): void {
    const look = { cssClass: 'order-details-modal', label: this.text('orderDetailsModal.title') };
    void this.modals.open(OrderDetailsModalComponent, { orderId: request.id, orderType: request.class }, look);
  }
}
