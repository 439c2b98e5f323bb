/*
 * Builds the list of inputs of the sign-up form from the hotel's configuration. The full table
 * gives each input its name, label and kind, and the login switches decide once, at module load,
 * which of the optional ones stay. The sign-up page derives its controls, their validators and the
 * request from the same filtered list, so a field left out here is neither asked for nor sent.
 */
import type { AutocompleteTypes } from '@ionic/core';
import { environment } from '../../../../environments/environment';

export interface Field {
  /**
   * Both the name of the form control and the key in the register request. The page also looks up
   * `email`, `password` and `repeatPassword` by these names.
   */
  readonly name: string;
  readonly label: string;
  readonly kind?: 'email' | 'password' | 'phone' | 'date' | 'choice';
  readonly autocomplete?: AutocompleteTypes;
  readonly choices?: readonly { readonly label: string; readonly value: string }[];
  readonly optional?: boolean;
  /** Whether the property asks for this field; true by default. */
  readonly offered?: boolean;
}

const { login = {} } = environment.hotelEnvironment.config;

const languages = [
  { label: 'English', value: 'en' },
  { label: 'Greek', value: 'el' },
];
const genders = [
  { label: 'Other', value: '0' },
  { label: 'Male', value: '1' },
  { label: 'Female', value: '2' },
];

/**
 * The `!!` matters: the filter below takes an undefined `offered` for true, so a switch missing
 * from the configuration would otherwise show its field.
 */
const all: readonly Field[] = [
  { name: 'firstname', label: 'signIn.firstname', autocomplete: 'given-name' },
  { name: 'surname', label: 'signIn.surname', autocomplete: 'family-name' },
  { name: 'email', label: 'signIn.email', kind: 'email', autocomplete: 'email' },
  { name: 'language', label: 'signIn.language', kind: 'choice', choices: languages, offered: !!login.showLanguageMenu },
  { name: 'gender', label: 'signIn.gender', kind: 'choice', choices: genders, offered: !!login.showGenderMenu },
  { name: 'mobile', label: 'signIn.mobile', kind: 'phone', offered: !!login.showMobileInput },
  { name: 'street', label: 'signIn.street', autocomplete: 'street-address', offered: !!login.showStreetInput },
  { name: 'postalcode', label: 'signIn.postalCode', autocomplete: 'postal-code', optional: true, offered: !!login.showPostalCodeInput },
  { name: 'city', label: 'signIn.city', autocomplete: 'address-level2', optional: true, offered: !!login.showCityInput },
  { name: 'state', label: 'signIn.state', autocomplete: 'address-level1', optional: true, offered: !!login.showStateInput },
  { name: 'dob', label: 'signIn.dob', kind: 'date', offered: !!login.showDobInput },
  { name: 'password', label: 'signIn.password', kind: 'password', autocomplete: 'new-password' },
  { name: 'repeatPassword', label: 'signIn.confirmPassword', kind: 'password', autocomplete: 'new-password' },
];

/** The property's sign-up fields, in the order in which they are shown and sent. */
export const fields = all.filter(({ offered = true }) => offered);
