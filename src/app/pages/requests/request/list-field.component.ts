import { Component, computed, effect, input, untracked } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { choiceList } from '../../../components/fields/choices';
import { FailureNoteComponent } from '../../../components/page/failure-note/failure-note.component';
import type { RequestChoice } from '../../../models/guest-request';
import { recordsOf, textOf } from '../../../models/records';
import type { ListField } from './request-variant';

/** A select over a list from the back end. Its value is the chosen entry, or the chosen entries. */
@Component({
  selector: 'app-list-field',
  imports: [FailureNoteComponent, IonSelect, IonSelectOption, ReactiveFormsModule, TranslatePipe],
  template: `
    @let label = field().label | translate;
    @let overlay = choiceList(label, choices().length, field().multiple);
    <ion-select
      labelPlacement="floating"
      [formControl]="control()"
      [multiple]="!!field().multiple"
      [interface]="overlay.interface"
      [interfaceOptions]="overlay.interfaceOptions"
      [okText]="'OK' | translate"
      [cancelText]="'Cancel' | translate"
      [attr.inert]="choices().length ? null : ''"
    >
      <span slot="label">{{ label }}</span>
      @for (choice of choices(); track $index) {
        <ion-select-option [value]="choice">{{ choice.name }}</ion-select-option>
      }
    </ion-select>
    @if (list.error()) {
      <app-failure-note [failure]="list.error()" (retry)="list.reload()" />
    } @else if (!list.isLoading() && !choices().length) {
      <p role="status">{{ 'Common.NoChoices' | translate }}</p>
    }
  `,
  styles: `
    p {
      margin: var(--app-gap) var(--app-page) 0;
      color: var(--app-muted);
      font-size: var(--app-small);
    }
  `,
})
export class ListFieldComponent {
  readonly field = input.required<ListField>();
  readonly control = input.required<FormControl>();
  readonly group = input<string>();

  protected readonly choiceList = choiceList;
  protected readonly list = rxResource({ stream: () => this.field().load(this.group()) });
  protected readonly choices = computed(() =>
    recordsOf(this.list.hasValue() ? this.list.value()?.result : []).filter(({ id, name }) => textOf(id) && textOf(name)),
  );

  constructor() {
    // A form that has outlived a lost session holds choices from an earlier load of the list.
    effect(() => {
      const [choices, control] = [this.choices(), this.control()];
      const chosen = control.value as RequestChoice | readonly RequestChoice[] | null;
      if (!choices.length || !chosen) return;
      const ids = [chosen].flat().map(({ id }) => id);
      const present = choices.filter(({ id }) => ids.includes(id));
      untracked(() => control.setValue(this.field().multiple ? present : (present[0] ?? null)));
    });
  }
}
