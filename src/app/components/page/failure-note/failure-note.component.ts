import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { reasonOfRefusal } from '../../../models/result-envelope';

/** Says that one part of a page has failed to load, and offers another try. */
@Component({
  selector: 'app-failure-note',
  imports: [IonButton, TranslatePipe],
  template: `
    <strong>{{ text() | translate }}</strong>
    <span>{{ (refusal() || reason()) ?? ('list.failedHint' | translate) }}</span>
    <ion-button fill="outline" (click)="retry.emit()">{{ 'general.tryAgain' | translate }}</ion-button>
  `,
  styles: `
    :host {
      display: grid;
      justify-items: center;
      gap: var(--app-gap);
      padding: var(--app-page);
      text-align: center;
    }

    span {
      color: var(--app-muted);
    }
  `,
  host: { role: 'alert' },
})
export class FailureNoteComponent {
  /** The translation key of the first line. */
  readonly text = input('list.failed');
  /** The back end's own explanation, in place of the general hint. */
  readonly reason = input<string>();
  /** The error of the look-up: if it is a refusal with a reason, that shows. */
  readonly failure = input<unknown>();
  protected readonly refusal = computed(() => reasonOfRefusal(this.failure()));
  readonly retry = output();
}
