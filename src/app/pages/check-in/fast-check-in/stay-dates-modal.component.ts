/*
 * Collects a range of days and closes with it. A pick replaces the held range, the done button
 * closes with that range, and the cancel button closes with nothing.
 */
import { Component, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { DatePickerComponent, type DayRange } from '../../../components/fields/date-picker/date-picker.component';
import { Modal } from '../../../services/utils/dialogs/modal.service';

/** Asks for the first and last day of a stay. */
@Component({
  selector: 'app-stay-dates-modal',
  imports: [DatePickerComponent, IonButton, TranslatePipe],
  template: `
    <app-date-picker
      [dateRange]="true"
      [disablePastDates]="true"
      [weekdays]="('Weekdays' | translate).split(' ')"
      (valueChange)="pick($event)"
    />
    <footer>
      <ion-button fill="clear" (click)="close()">{{ 'Cancel_Datetime' | translate }}</ion-button>
      <ion-button fill="clear" [disabled]="!days()?.to" (click)="close(days())">{{ 'Done_Datetime' | translate }}</ion-button>
    </footer>
  `,
  styles: `
    :host {
      padding: var(--app-gap);
    }

    footer {
      text-align: end;
    }
  `,
})
export class StayDatesModalComponent extends Modal<DayRange> {
  /**
   * Undefined until the first pick. The done button is disabled while `to` is missing, so a range
   * with only its first day can't be handed over.
   */
  protected readonly days = signal<DayRange | undefined>(undefined);

  protected pick(days: string | DayRange | null): void {
    // A null passes the cast as well, and disables the done button again through `days()?.to`.
    this.days.set(days as DayRange);
  }
}
