import { FormControl, type ValidatorFn, Validators } from '@angular/forms';
import type { AutocompleteTypes } from '@ionic/core';
import type { Choice } from '../choices';

/** A person's entries by field key. Members without a field pass through the form unchanged. */
export type PersonValues = Readonly<Record<string, unknown>>;

/** One row of a field table. Its texts are shown as they stand. */
export interface PersonField {
  readonly key: string;
  readonly label: string;
  /** Text by default. A date's value is "yyyy-MM-dd", a photo's its JPEG in Base64. */
  readonly kind?: 'text' | 'email' | 'tel' | 'date' | 'choice' | 'photo';
  readonly required?: boolean;
  /** What the browser may fill in where the entries are the guest's own. */
  readonly autocomplete?: AutocompleteTypes;
  /** A check besides those of `required` and `kind`. */
  readonly rule?: ValidatorFn;
  /** For a text that is shown, but can't be changed. */
  readonly readonly?: boolean;
  /** Keeps its entry, but takes no input. */
  readonly disabled?: boolean;
  /** For a choice. */
  readonly placeholder?: string;
  readonly choices?: readonly Choice[];
  /** The last day of a date. */
  readonly max?: string;
  /** The button texts of a photo. */
  readonly captureText?: string;
  readonly clearText?: string;
  /** The keys whose entries are removed when this field changes. */
  readonly clears?: readonly string[];
}

export const validatorsOf = ({ required, kind, rule }: PersonField): ValidatorFn[] =>
  [required && Validators.required, kind === 'email' && Validators.email, rule].filter((validator) => !!validator);

/** What a field shows of the entries: a value that isn't among its choices counts as none. */
export const shownValue = ({ key, choices }: PersonField, values: PersonValues): unknown =>
  !choices || choices.some(({ value }) => value === values[key]) ? (values[key] ?? null) : null;

/** The fields whose entries are missing or invalid. */
export const wrongFields = (fields: readonly PersonField[], values: PersonValues): PersonField[] =>
  fields.filter((field) => new FormControl(shownValue(field, values), validatorsOf(field)).invalid);

export const withEntry = (values: PersonValues, { key, clears }: PersonField, value: unknown): PersonValues => ({
  ...Object.fromEntries(Object.entries(values).filter(([other]) => !clears?.includes(other))),
  [key]: value,
});
