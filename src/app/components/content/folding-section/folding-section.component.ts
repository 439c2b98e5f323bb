import { Component, input, model } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';

/** A card whose heading shows and hides its content. The content stays alive while hidden; the `status` slot follows the heading. */
@Component({
  selector: 'app-folding-section',
  imports: [IonIcon],
  template: `
    <button type="button" [attr.aria-expanded]="open()" (click)="open.set(!open())">
      <span class="heading">
        {{ heading() }}
        @if (hint()) {
          <small>{{ hint() }}</small>
        }
      </span>
      <ng-content select="[slot=status]" />
      <ion-icon class="arrow" [icon]="arrow" aria-hidden="true" />
    </button>
    <div class="content" [hidden]="!open()"><ng-content /></div>
  `,
  styleUrl: './folding-section.component.css',
})
export class FoldingSectionComponent {
  readonly heading = input.required<string>();
  /** A second line below the heading. */
  readonly hint = input('');
  readonly open = model(false);

  protected readonly arrow = chevronForward;
}
