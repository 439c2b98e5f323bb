import { inject, Service } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { EmailValidator } from '../../../validators/email-validator';
import { FacilityService } from '../../data/facility.service';
import { AlertService } from '../dialogs/alert.service';
import { daysBetween, type Moment } from '../format/days';
import { injectTexts } from '../language/texts';
import { IncreaseDecreaseService } from './increase-decrease.service';

type Form = Pick<AbstractControl, 'get' | 'invalid'>;

/** Validation messages for forms. A field that a form doesn't have is never reported as missing. */
@Service()
export class ErrorMessageService {
  private readonly alerts = inject(AlertService);
  private readonly counter = inject(IncreaseDecreaseService);
  private readonly facilities = inject(FacilityService);
  private readonly text = injectTexts();

  // Messages, which the caller shows
  readonly setErrorMessageOnDate = (form: Form) => this.missing(form, { date: 'DateIsRequired' });
  readonly setErrorMessage = (form: Form, ignoreGuestCheck = false) =>
    this.missing(form, { date: 'DateIsRequired', time: 'TimeIsRequired' }, !ignoreGuestCheck);

  /** Names the invalid ones of `fields`, each by the text that stands for it there. Empty if nothing is missing. */
  missing(form: Form, fields: Readonly<Record<string, string>>, needsGuests = false): string {
    const keys = Object.entries(fields)
      .filter(([field]) => form.get(field)?.invalid)
      .map(([, key]) => key);
    if (needsGuests && !this.counter.haveGuests()) keys.push('PeopleIsRequired');
    const text = keys.map((key) => this.text(key)).join(', ');
    return text && `${text.charAt(0).toUpperCase()}${text.slice(1)}.`;
  }

  // Checks, which show an alert themselves and return true if they did

  /** Validates a facility booking. */
  setFacilityErrorMessage(form: Form, totalNumberOfPeople = 0, ignoreGuestCheck = false): boolean {
    if (form.invalid || (!ignoreGuestCheck && !this.counter.haveGuests())) return this.refuse(this.setErrorMessage(form, ignoreGuestCheck));
    const limit = Number(this.facilities.facility?.maxPeople) || this.facilities.maxPeople;
    return totalNumberOfPeople > limit && this.refuse(`${this.text('ExceedsTheMaxAllowedMaxPeople')}${this.text('general.colon')}${limit}`);
  }

  /** Validates the check-in questions, whose fields are named after their type. */
  setErrorMessageOnCheckIn(form: Form): boolean {
    const [email, checkIn, checkOut] = ['input5', 'input9', 'input10'].map((field) => form.get(field)?.value as Moment);
    if (form.invalid) return this.refuse(`${this.text('PleaseFillAllTheRequiredFields')}.`);
    if (daysBetween(checkIn, checkOut) < 0) return this.refuse(`${this.text('CheckInDateMustAlwaysBeBeforeCheckOutDate')}.`);
    return !!email && !EmailValidator.isValid(String(email)) && this.refuse(this.text('InvalidEmail'));
  }

  /** Validates a password reset request. */
  setErrorMessageOnForgotPassword(form: Form): boolean {
    if (form.invalid) return this.refuse(this.text('PleaseEnterTheEmail'));
    return !EmailValidator.isValid(form.get('email')?.value as string) && this.refuse(this.text('InvalidEmail'));
  }

  private refuse(message: string): true {
    this.alerts.presentAlertMessage(this.text('Error'), message);
    return true;
  }
}
