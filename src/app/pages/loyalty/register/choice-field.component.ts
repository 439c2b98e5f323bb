import { Component, computed, input, model } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { choiceList } from '../../../components/fields/choices';
import type { SelectOption } from '../../../configurations/model';
import type { NumberOrText } from '../../../models/number-or-text';
import { textOf } from '../../../models/records';

/** A select that is hidden while it has no options. A prefilled value that isn't among them stays until another is chosen. */
@Component({
  selector: 'app-choice-field',
  imports: [IonSelect, IonSelectOption, TranslatePipe],
  template: `
    @if (options()?.length) {
      <ion-select
        [interface]="list().interface"
        [interfaceOptions]="list().interfaceOptions"
        [okText]="'OK' | translate"
        [cancelText]="'Cancel' | translate"
        labelPlacement="floating"
        [value]="chosen()?.value ?? value()"
        [selectedText]="textOf(chosen()?.label ?? value())"
        (ionChange)="value.set($event.detail.value ?? value())"
      >
        <span slot="label">{{ label() }}</span>
        @for (option of options(); track $index) {
          <ion-select-option [value]="option.value">{{ option.label }}</ion-select-option>
        }
      </ion-select>
    }
  `,
  host: { '[hidden]': '!options()?.length' },
})
export class ChoiceFieldComponent implements FormValueControl<NumberOrText | null> {
  readonly value = model<NumberOrText | null>(null);
  readonly label = input.required<string>();
  readonly options = input<readonly SelectOption[]>();

  protected readonly textOf = textOf;
  protected readonly list = computed(() => choiceList(this.label(), this.options()?.length));
  protected readonly chosen = computed(() => {
    const value = String(this.value());
    return this.options()?.find((option) => String(option.value) === value);
  });
}
