import { Component, computed, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { TranslatePipe } from '@ngx-translate/core';
import { Validators } from '@angular/forms';
import { switchMap } from 'rxjs';
import { DateFieldComponent } from '../../../components/fields/date-field/date-field.component';
import { StarRatingComponent } from '../../../components/fields/star-rating/star-rating.component';
import { textOf } from '../../../models/records';
import { dayText } from '../../../services/utils/format/days';
import type { AnswerForm, Question } from './questions';

/** A question with the input of its kind. It binds by value, since form directives wouldn't keep two inputs of one control alike. */
@Component({
  selector: 'app-question',
  imports: [DateFieldComponent, IonInput, IonSelect, IonSelectOption, IonTextarea, IonToggle, StarRatingComponent, TranslatePipe],
  templateUrl: './question.component.html',
  styleUrl: './question.component.css',
})
export class QuestionComponent {
  readonly question = input.required<Question>();
  readonly form = input.required<AnswerForm>();

  private readonly control = computed(() => this.form().controls[this.question().name]);
  private readonly change = toSignal(toObservable(this.form).pipe(switchMap((form) => form.events)));

  protected readonly state = computed(() => {
    this.change();
    const control = this.control();
    return {
      value: control?.value,
      text: textOf(control?.value),
      isRequired: !!this.question().kind && !!control?.hasValidator(Validators.required),
      isMissing: !!control?.invalid,
      isMarked: !!control?.invalid && control.touched,
    };
  });

  protected readonly dayText = dayText;

  protected answer(value: unknown): void {
    const control = this.control();
    control?.markAsDirty();
    control?.setValue(value ?? control.defaultValue);
  }
}
