import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';

/** The translation key of each error; the message may interpolate the error's limits. */
const MESSAGE_KEYS: Readonly<Record<string, string>> = {
  required: 'required',
  email: 'email',
  invalidPhone: 'invalidPhone',
  duplicateValuesError: 'duplicateValues',
  invalidPassword: 'invalidPassword',
  minlength: 'minlength',
  maxlength: 'maxlength',
  invalidRepeatPassword: 'invalidRepeatPassword',
  invalidBirthDate: 'invalidBirthDate',
  invalidWhiteSpace: 'invalidWhiteSpace',
  invalidPostalcode: 'invalidPostalCode',
  invalidImageType: 'invalidImageType',
  invalidProfileImageSize: 'invalidProfileImageSize',
  max: 'max',
  min: 'min',
  wholeNumber: 'wholeNumber',
};

const PASSWORD_SIGNS = '[!@#$%^&*]';
const PASSWORD = new RegExp(`^(?=.*\\d)(?=.*${PASSWORD_SIGNS})(?=.*[a-z])([a-z\\d]|${PASSWORD_SIGNS}){8,49}$`, 'i');
/** The same for the attribute `passwordrules`, by which Safari proposes a password. */
export const PASSWORD_RULES = `minlength: 8; maxlength: 49; required: lower, upper; required: digit; required: ${PASSWORD_SIGNS};`;
const PICTURE = /\.(png|tiff|jpe?g)$/i;
const MIN_AGE = 6;
const MAX_AGE = 94;

const isLikelyAge = (birthDate: string): boolean => {
  const age = new Date().getFullYear() - new Date(birthDate).getFullYear();
  return MIN_AGE <= age && age <= MAX_AGE;
};

/** Null and undefined pass; whether a value is required is checked separately. */
const createValidator =
  (error: string, passes: (text: string) => boolean): ValidatorFn =>
  ({ value }: AbstractControl<string | null | undefined>): ValidationErrors | null =>
    value === null || value === undefined || passes(value) ? null : { [error]: true };

export const CustomValidator = {
  invalidBirthDate: createValidator('invalidBirthDate', isLikelyAge),
  invalidPhone: createValidator('invalidPhone', (text) => /^[\d+]*$/.test(text)),
  invalidPassword: createValidator('invalidPassword', (text) => PASSWORD.test(text)),
  invalidWhiteSpace: createValidator('invalidWhiteSpace', (text) => !text.includes(' ')),
  invalidPostalCode: createValidator('invalidPostalcode', (text) => /^([^ ]{5})?$/.test(text)),
  invalidImageType: createValidator('invalidImageType', (text) => PICTURE.test(text)),
  wholeNumber: createValidator('wholeNumber', (value) => Number.isInteger(Number(value))),

  /** Rejects a text that is one of `values`; a blank one is never a duplicate. */
  duplicateValues: (values: readonly unknown[]): ValidatorFn =>
    createValidator('duplicateValuesError', (text) => !text || !values.includes(text)),

  /** Returns the translation key of an error's message; some errors have none. */
  getValidatorErrorMessage: (validatorName: string): string | undefined => {
    const text = MESSAGE_KEYS[validatorName];
    return text && `validationMessages.${text}`;
  },
};

/** A form validator that sets an error on the second control while it differs from the first. */
export const InvalidRepeatPassword = (controlName: string, matchingControlName: string): ValidatorFn =>
  markField(matchingControlName, 'invalidRepeatPassword', (field, form) => field.value !== form.get(controlName)?.value);

/** A form validator that sets an error on one of its controls. Any other error of that control takes precedence. */
function markField(name: string, error: string, isWrong: (field: AbstractControl, form: AbstractControl) => boolean): ValidatorFn {
  return (form) => {
    const field = form.get(name);
    const hasOtherError = Object.keys(field?.errors ?? {}).some((other) => other !== error);
    if (field && !hasOtherError) field.setErrors(isWrong(field, form) ? { [error]: true } : null);
    return null;
  };
}
