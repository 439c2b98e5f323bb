/*
 * Lets the guest choose a new from and to, starting from the stay passed in. The picker writes
 * into a local signal, a second signal turns that into a complete stay or undefined, and the Done
 * button passes on the complete one. Cancel closes without a value, so the caller's stay is
 * untouched.
 */
import { Component, computed, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { DatePickerComponent, type DayRange } from '../../../../components/fields/date-picker/date-picker.component';
import { Modal } from '../../../../services/utils/dialogs/modal.service';

export interface Stay {
  readonly from: string;
  readonly to: string;
}

/** The calendar in which the guest picks arrival and departure. */
@Component({
  selector: 'app-stay-dates-modal',
  imports: [DatePickerComponent, IonButton, TranslatePipe],
  template: `
    <app-date-picker
      [(value)]="range"
      [dateRange]="true"
      [disablePastDates]="true"
      [minNights]="1"
      [weekdays]="('Weekdays' | translate).split(' ')"
    />
    <p role="status">{{ picked() ? '' : ('Booking.BookingSearch.PickDeparture' | translate) }}</p>
    <footer>
      <ion-button fill="clear" (click)="close()">{{ 'Cancel_Datetime' | translate }}</ion-button>
      <ion-button [disabled]="!picked()" (click)="close(picked())">{{ 'Done_Datetime' | translate }}</ion-button>
    </footer>
  `,
  styles: `
    :host {
      display: block;
      padding: 12px;
    }

    p {
      min-height: 1lh;
      margin: 0 0 var(--app-gap);
      color: var(--app-muted);
      font-size: var(--app-small);
      text-align: center;
    }

    footer {
      display: grid;
      grid-template-columns: 1fr 1fr;
    }
  `,
})
export class StayDatesModalComponent extends Modal<Stay> {
  readonly stay = input.required<Stay>();

  /**
   * Starts as the given stay and is then overwritten by the picker; a new stay input resets it.
   */
  protected readonly range = linkedSignal<string | DayRange | null>(() => this.stay());
  /**
   * While the range has no departure this is undefined, which disables Done and shows the hint.
   */
  protected readonly picked = computed(() => {
    const { from, to } = this.range() as DayRange;
    return to ? { from, to } : undefined;
  });
}
