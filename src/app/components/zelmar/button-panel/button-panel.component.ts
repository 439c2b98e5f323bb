/*
 * Folds a list of buttons in and out below a heading with the browser's own `details` element. A
 * click emits the whole button record, and acting on it is left to the parent.
 */
import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronDown } from 'ionicons/icons';
import type { FacilityButton } from '../../../models/facility';

/** A collapsible list of buttons; starts expanded if there is only one. */
@Component({
  selector: 'app-button-panel',
  imports: [IonIcon],
  template: `
    <details [open]="opened() && buttons().length === 1">
      <summary>{{ heading() }}<ion-icon [icon]="icon" aria-hidden="true" /></summary>
      @for (button of buttons(); track $index) {
        <button type="button" (click)="choose.emit(button)">
          {{ button.name }}
          @if (image()) {
            <img [src]="image()" alt="" />
          }
        </button>
      }
    </details>
  `,
  styleUrl: './button-panel.component.css',
})
export class ButtonPanelComponent {
  readonly heading = input.required<string>();
  readonly buttons = input.required<readonly FacilityButton[]>();
  /** Shown at the end of each row. */
  readonly image = input<string>();
  /**
   * Only permits the panel to start expanded: with two or more buttons it starts collapsed even if
   * this is true.
   */
  readonly opened = input(true);
  readonly choose = output<FacilityButton>();

  protected readonly icon = chevronDown;
}
