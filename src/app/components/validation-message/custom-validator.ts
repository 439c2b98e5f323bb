import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';

const PASSWORD = /^(?=.*\d)(?=.*[!@#$%^&*])(?=.*[a-z])[a-z\d!@#$%^&*]{8,49}$/i;

/** What the guest reads below a field, by the error that the field has. */
const MESSAGES: Readonly<Record<string, string>> = {
  required: 'validationMessages.required',
  email: 'validationMessages.email',
  invalidPassword: 'validationMessages.invalidPassword',
  invalidRepeatPassword: 'validationMessages.invalidRepeatPassword',
};

export const CustomValidator = {
  invalidPassword: ({ value }: AbstractControl<string | null>): ValidationErrors | null =>
    value === null || PASSWORD.test(value) ? null : { invalidPassword: true },

  getValidatorErrorMessage: (validatorName: string): string | undefined => MESSAGES[validatorName],
};

/** Marks the second field of a form while it differs from the first. Any other error of that field comes first. */
export const InvalidRepeatPassword =
  (controlName: string, matchingControlName: string): ValidatorFn =>
  (form) => {
    const [first, second] = [form.get(controlName), form.get(matchingControlName)];
    const hasOtherError = Object.keys(second?.errors ?? {}).some((error) => error !== 'invalidRepeatPassword');
    if (first && second && !hasOtherError) second.setErrors(first.value === second.value ? null : { invalidRepeatPassword: true });
    return null;
  };
