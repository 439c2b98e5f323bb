import { Component, computed, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { DatePickerComponent, type DayRange } from '../../fields/date-picker/date-picker.component';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { dateLocale } from '../../../services/utils/format/date-locale';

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
      [minNights]="minNights()"
      [weekdays]="('Weekdays' | translate).split(' ')"
      [locale]="locale"
    />
    <p role="status">{{ range() && !picked() ? ('general.pickDeparture' | translate) : '' }}</p>
    <div class="buttons">
      <ion-button fill="clear" (click)="close()">{{ 'Cancel_Datetime' | translate }}</ion-button>
      <ion-button [disabled]="!picked()" (click)="close(picked())">{{ 'Done_Datetime' | translate }}</ion-button>
    </div>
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

    .buttons {
      display: grid;
      grid-template-columns: repeat(2, minmax(0, 1fr));
    }
  `,
})
export class StayDatesModalComponent extends Modal<Stay> {
  readonly stay = input<Stay>();
  readonly minNights = input(1);

  protected readonly locale = dateLocale();
  protected readonly range = linkedSignal<string | DayRange | null>(() => this.stay() ?? null);
  protected readonly picked = computed(() => {
    const range = this.range() as DayRange | null;
    return range?.to ? { from: range.from, to: range.to } : undefined;
  });
}
