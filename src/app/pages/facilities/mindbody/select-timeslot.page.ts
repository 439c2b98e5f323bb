import { Component, inject } from '@angular/core';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { ScreenName } from '../../../models/analytics';
import { isAppointmentRefused, type StaffAvailability } from '../../../models/appointment';
import { messageIn } from '../../../models/result-envelope';
import { GuestService } from '../../../services/api/guest.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { ErrorMessageService } from '../../../services/utils/forms/error-message.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectNavigationState } from '../../../services/utils/routing/navigation-state';
import { Entries, injectEntry } from '../../../services/utils/view/entries';
import { readHandOver } from './hand-over';

/** The second step of booking a treatment through Mindbody: a member of staff and one of their free times. */
@Component({
  selector: 'app-select-timeslot',
  imports: [
    EmptyPagePlaceholderComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonSelect,
    IonSelectOption,
    PageHeaderComponent,
    TranslatePipe,
  ],
  template: `
    <app-page-header title="SPA RESERVATIONS" [custom]="false" />
    @if (handOver?.timeslot?.length) {
      <ion-content class="ion-padding">
        <div class="form">
          <p>Please select one of the available timeslots below</p>
          @for (member of handOver?.timeslot; track $index) {
            <ion-select
              interface="popover"
              labelPlacement="stacked"
              placeholder="Select available time slot"
              [value]="isChosen(member) ? form.value.time : null"
              (ionChange)="pick(member, $event.detail.value)"
            >
              <strong slot="label">{{ member.Staff.LastName }} {{ member.Staff.FirstName }}</strong>
              @for (time of member.available; track $index) {
                <ion-select-option [value]="time">{{ time }}</ion-select-option>
              }
            </ion-select>
          }
        </div>
      </ion-content>
      <ion-footer class="ion-padding">
        <ion-button expand="block" [disabled]="sending()" (click)="submit()">{{ 'Common.Submit' | translate }}</ion-button>
      </ion-footer>
    } @else {
      <ion-content>
        <app-empty-page-placeholder [topMsg]="'bookingEngine.noTimes' | translate" [bottomMsg]="'bookingEngine.noTimesHint' | translate" />
      </ion-content>
    }
  `,
  styleUrl: '../form.css',
  styles: `
    ion-select {
      min-height: 72px;
    }

    strong {
      font-size: 1.25rem;
    }
  `,
})
export class SelectTimeslotPage {
  private readonly alerts = inject(AlertService);
  private readonly errors = inject(ErrorMessageService);
  private readonly guests = inject(GuestService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();

  private readonly lastHandOver = injectEntry<ReturnType<typeof readHandOver>>('hand-over', undefined);
  protected readonly handOver = readHandOver(injectNavigationState().data) ?? this.lastHandOver();
  private readonly entries = new Entries(JSON.stringify(this.handOver));
  /** The one time for all members of staff, and whose it is. */
  protected readonly form = this.entries.keep(
    'form',
    () => new FormGroup({ time: new FormControl('', { nonNullable: true, validators: Validators.required }) }),
  );
  protected readonly chosen = this.entries.signal<StaffAvailability | undefined>('chosen', undefined);
  protected readonly sending = this.sender.sending;

  constructor() {
    this.lastHandOver.set(this.handOver);
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Mindbody_Select_Time);
  }

  /** After a message, the list has been read anew. */
  protected isChosen({ Staff, Location }: StaffAvailability): boolean {
    const chosen = this.chosen();
    // A reply may lack the ids.
    if (!chosen) return false;
    return chosen.Staff.ID === Staff.ID && chosen.Location.ID === Location.ID;
  }

  protected pick(member: StaffAvailability, time: string): void {
    this.form.setValue({ time });
    this.chosen.set(member);
  }

  protected submit(): void {
    const [handOver, member] = [this.handOver, this.chosen()];
    if (!handOver || !member) return this.alerts.presentAlertMessage(this.text('Error'), this.errors.setErrorMessage(this.form, true));
    const request = this.guests.mb_submit_time({
      sessionid: handOver.id,
      locationid: member.Location.ID,
      staffid: member.Staff.ID,
      date: handOver.date,
      timeslot: this.form.getRawValue().time.trim(),
    });
    const header = this.text('Information');
    this.sender.send(request, this.form, {
      creates: 'mindbodyVisit',
      time: `${handOver.date} ${this.form.getRawValue().time.trim()}`,
      header,
      message: () => 'Thank you for the Reservation. We will contact you soon',
      refusal: { when: isAppointmentRefused, header, message: (reply) => messageIn(reply) || 'Something went wrong' },
      accepted: () => this.chosen.set(undefined),
    });
  }
}
