import { Component, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';

/** The line beside a list that lacks something because a request has failed. Projected content replaces its text. */
@Component({
  selector: 'app-incomplete',
  imports: [IonButton, TranslatePipe],
  template: `
    <p>
      <ng-content>{{ 'MyBookings.incomplete' | translate }}</ng-content>
    </p>
    <ion-button fill="outline" size="small" (click)="retry.emit()">{{ 'general.tryAgain' | translate }}</ion-button>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: 16px;
      padding: var(--app-gap) var(--app-side);
      color: var(--app-muted);
    }

    ion-button {
      flex: none;
    }
  `,
  host: { role: 'status' },
})
export class IncompleteComponent {
  readonly retry = output();
}
