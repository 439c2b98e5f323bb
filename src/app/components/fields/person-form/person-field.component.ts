import { NgTemplateOutlet } from '@angular/common';
import { Component, effect, input, untracked } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map } from 'rxjs';
import { dayText } from '../../../services/utils/format/days';
import { choiceList } from '../choices';
import { DateFieldComponent } from '../date-field/date-field.component';
import { PhotoFieldComponent } from '../photo-field/photo-field.component';
import { ValidationMessageComponent } from '../validation-message/validation-message.component';
import { type PersonField, validatorsOf } from './person-fields';

/** One field of `PersonFormComponent`, with its validation message. */
@Component({
  selector: 'app-person-field',
  imports: [
    DateFieldComponent,
    IonInput,
    IonSelect,
    IonSelectOption,
    NgTemplateOutlet,
    PhotoFieldComponent,
    ReactiveFormsModule,
    TranslatePipe,
    ValidationMessageComponent,
  ],
  templateUrl: './person-field.component.html',
  styleUrl: './person-field.component.css',
})
export class PersonFieldComponent {
  readonly field = input.required<PersonField>();
  readonly value = input<unknown>();
  readonly marked = input(false);
  readonly own = input(false);

  protected readonly choiceList = choiceList;
  readonly control = new FormControl<unknown>(null);

  /** Emits the guest's changes only, not those of `value`. */
  readonly entered = outputFromObservable(
    this.control.valueChanges.pipe(
      // A select that is confirmed without a choice gives undefined.
      map((value) => value ?? null),
      filter((value) => value !== this.value()),
      map((value) => (this.field().kind === 'date' ? dayText(value as string) : value)),
    ),
  );

  constructor() {
    effect(() => {
      const [field, value, marked] = [this.field(), this.value(), this.marked()];
      untracked(() => {
        this.control.setValidators(validatorsOf(field));
        if (field.disabled) this.control.disable({ emitEvent: false });
        else this.control.enable({ emitEvent: false });
        this.control.setValue(value, { emitModelToViewChange: value !== this.control.value });
        if (marked) this.control.markAsTouched();
      });
    });
  }
}
