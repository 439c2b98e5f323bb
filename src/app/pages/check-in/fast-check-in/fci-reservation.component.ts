/*
 * Lets the guest identify the stay, either by confirmation number and last name or by picking days
 * in a calendar. Both ways end in the shared check-in state: a look-up hands its reply to
 * `takeBooking`, which also queues the booking's guests, and the calendar sets the stay directly.
 * This component keeps no entries of its own.
 */
import { Component, computed, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonInput } from '@ionic/angular/ion-input';
import { TranslatePipe } from '@ngx-translate/core';
import { StayDatesModalComponent } from '../../../components/dialogs/stay-dates-modal/stay-dates-modal.component';
import { DayTileComponent } from '../../../components/fields/day-tile/day-tile.component';
import { globalVariables } from '../../../configurations/global-variables';
import { textOf } from '../../../models/records';
import { FastCheckInService } from '../../../services/api/fast-check-in.service';
import { ModalService } from '../../../services/utils/dialogs/modal.service';
import { dateText } from '../../../services/utils/format/days';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { textByLanguage } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { FastCheckInState } from './fast-check-in.state';

/** The step that identifies the stay: a look-up or a choice of days, and then the summary. */
@Component({
  selector: 'app-fci-reservation',
  imports: [DayTileComponent, FormsModule, IonButton, IonInput, TranslatePipe],
  templateUrl: './fci-reservation.component.html',
  styleUrls: ['../step.css', './fci-reservation.component.css'],
})
export class FciReservationComponent {
  private readonly api = inject(FastCheckInService);
  private readonly modals = inject(ModalService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  protected readonly state = inject(FastCheckInState);

  protected readonly dayLabels = ['FastCheckIn.fciReservationArrivalLabel', 'FastCheckIn.fciReservationDepartureLabel'];
  protected readonly canLookUp = computed(() => !!this.state.confirmationNumber() && !!this.state.lastName());

  /**
   * Falls back to the raw string where the day can't be formatted, and to a dash where there is no
   * day.
   */
  protected fullDate(day?: string): string {
    return dateText(day, 'EEEE, MMMM d, yyyy') || day || '–';
  }

  protected onSubmit(): void {
    // A submit with one of the two entries empty ends here, before a submission is begun.
    if (!this.canLookUp()) return;
    const lookup = { confirmationNumber: this.state.confirmationNumber(), lastName: this.state.lastName() };
    // Begun ahead of the request and kept, so that an error message further down is reported for
    // the same submission.
    const submission = this.sender.begin();
    // An empty reply and one with the status 'Error' both count as not found. The reply's own
    // message is shown if it has one, otherwise the configured text in the guest's language. The
    // stay and the party stay untouched in that case.
    this.sender.submit(this.api.getReservationByConfirmationNumber(lookup), { submission }).subscribe((reply) => {
      if (reply && reply.status !== 'Error') this.state.takeBooking(reply);
      else this.sender.tell(submission, '', textOf(reply?.message) || textByLanguage(globalVariables.fciError));
    });
  }

  protected async openCalendar(): Promise<void> {
    const label = this.text('FastCheckIn.fciReservationCardTitle');
    const days = await this.modals.open(StayDatesModalComponent, { minNights: 0 }, { cssClass: 'datepickerModal', label });
    // Closing the dialog without days keeps the earlier stay. Picked days replace it as a whole,
    // so no `resID` or number of people is left over from a booking.
    if (days) this.state.stay.set({ arrival: days.from, departure: days.to });
  }
}
