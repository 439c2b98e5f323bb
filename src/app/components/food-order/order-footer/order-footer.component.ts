import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { FoodOrderRecord } from '../../../configurations/model/food-order';

/** The footer of a food order's screen, in the property's colours: a total or a hint, and the main button. */
@Component({
  selector: 'app-order-footer',
  imports: [IonButton, IonFooter],
  template: `
    @let look = config();
    <ion-footer class="ion-padding" [style.background]="look.footerBackgroungColor">
      <p role="status" [class.missing]="missing()">{{ missing() }}<ng-content /></p>
      <ion-button
        [disabled]="disabled() || !!missing()"
        [style.width]="width()"
        [style.border]="look.footerButtonBorder"
        [style.--color]="look.footerButtonColor"
        [style.--background]="look.footerButtonBackgroundColor"
        (click)="press.emit()"
      >
        {{ label() }}
      </ion-button>
    </ion-footer>
  `,
  styles: `
    ion-footer {
      display: grid;
      justify-items: center;
      gap: var(--app-gap);
    }

    /* Keeps its height while a total is being fetched. */
    p {
      display: flex;
      justify-content: space-between;
      gap: var(--app-gap);
      width: 100%;
      min-height: 1.5em;
      margin: 0;
      line-height: 1.5;
    }

    .missing {
      justify-content: center;
      color: var(--app-muted);
      text-align: center;
    }

    ion-button {
      --padding-start: 32px;
      --padding-end: 32px;
      width: 100%;
    }
  `,
})
export class OrderFooterComponent {
  readonly config = input<FoodOrderRecord>({});
  readonly label = input.required<string>();
  readonly disabled = input(false);
  /** What the guest has yet to enter. While it is set, it shows above the button, which is disabled. */
  readonly missing = input('');
  /** The button's CSS width; the full width by default. */
  readonly width = input<string>();
  readonly press = output();
}
