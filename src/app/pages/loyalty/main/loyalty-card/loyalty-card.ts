import { Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronDown, chevronForward } from 'ionicons/icons';

/** An expandable section. Its content stays alive while it is closed. */
@Component({
  selector: 'app-loyalty-card',
  imports: [IonIcon, TranslatePipe],
  template: `
    <h2>
      <button type="button" [attr.aria-expanded]="isOpen()" (click)="cardAction.emit(code())">
        <span>{{ title() | translate }}</span>
        <ion-icon [icon]="isOpen() ? icons.chevronDown : icons.chevronForward" aria-hidden="true" />
      </button>
    </h2>
    <div class="body" [hidden]="!isOpen()"><ng-content /></div>
  `,
  styleUrl: './loyalty-card.css',
})
export class LoyaltyCard {
  /** A translation key. */
  readonly title = input.required<string>();
  readonly code = input.required<string>();
  readonly selectedCard = input<string>();
  readonly cardAction = output<string>();

  protected readonly icons = { chevronDown, chevronForward };
  protected readonly isOpen = computed(() => this.selectedCard() === this.code());
}
