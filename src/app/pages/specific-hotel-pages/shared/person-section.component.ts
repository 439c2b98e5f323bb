/*
 * Wraps the projected form in a folding section with a status beside its heading. The parent works
 * out the state and passes it in; nothing is judged here. An untouched form shows no status, while
 * the other two states show an icon hidden from screen readers and a translated text in its place.
 */
import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { alertCircleOutline, checkmarkCircle } from 'ionicons/icons';
import { FoldingSectionComponent } from '../../../components/content/folding-section/folding-section.component';

/**
 * 'complete' and 'incomplete' are also the CSS classes of the status, so renaming one means
 * changing the styles as well.
 */
export type PersonState = 'untouched' | 'incomplete' | 'complete';

/** Folds one person's form away, under a heading that says how far it is. */
@Component({
  selector: 'app-person-section',
  imports: [FoldingSectionComponent, IonIcon, TranslatePipe],
  template: `
    <app-folding-section [heading]="heading()" [hint]="name()">
      @if (state() !== 'untouched') {
        <span slot="status" [class]="state()">
          @let isComplete = state() === 'complete';
          <ion-icon [icon]="isComplete ? icons.complete : icons.incomplete" aria-hidden="true" />
          <span class="app-unseen">{{ (isComplete ? 'FastCheckIn.complete' : 'FastCheckIn.incomplete') | translate }}</span>
        </span>
      }
      <ng-content />
    </app-folding-section>
  `,
  styles: `
    ion-icon {
      display: block;
      font-size: 1.5rem;
    }

    .complete {
      color: var(--app-chosen);
    }

    .incomplete {
      color: var(--ion-color-danger-shade);
    }
  `,
})
export class PersonSectionComponent {
  readonly heading = input.required<string>();
  readonly name = input('');
  readonly state = input.required<PersonState>();

  protected readonly icons = { complete: checkmarkCircle, incomplete: alertCircleOutline };
}
