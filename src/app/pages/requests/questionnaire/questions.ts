import { FormControl, FormRecord, Validators } from '@angular/forms';
import type { RequestChoice } from '../../../models/guest-request';
import type { Entries } from '../../../services/utils/view/entries';

export type QuestionKind = 'stars' | 'switch' | 'text' | 'choice' | 'choices' | 'line' | 'email' | 'date';

/** A question of either questionnaire. */
export interface Question {
  /** The name of its control, which several questions may share. */
  readonly name: string;
  readonly label: string;
  /** Absent for a kind that the app doesn't know, which gets no input. */
  readonly kind?: QuestionKind;
  readonly required?: boolean;
  readonly options?: readonly RequestChoice[];
}

export type AnswerForm = FormRecord<FormControl<unknown>>;

/** One control for each name, in the order of the questions. A question without an input is never required. */
const createForm = (questions: readonly Question[], empty: '' | null): AnswerForm => {
  const form: AnswerForm = new FormRecord({});
  for (const { name } of questions) {
    const isRequired = questions.some((question) => question.name === name && question.required && question.kind);
    form.addControl(name, new FormControl<unknown>(empty, { nonNullable: true, validators: isRequired ? Validators.required : [] }));
  }
  return form;
};

/** The form for the questions. It returns with the guest's answers after a lost session, unless other questions are asked by then. */
export const formOf = (questions: readonly Question[], empty: '' | null, entries: Entries): AnswerForm =>
  entries.keep(JSON.stringify(questions), () => createForm(questions, empty));
