import type { Components } from '@ionic/core';
import type { Country } from '../../models/country';
import { recordsOf } from '../../models/records';

export interface Choice {
  readonly value: string;
  readonly label: string;
}

const LONGEST_POPOVER = 8;

/** How an `ion-select` lists its options: a few in a popover, and many, such as the countries, or a multiple choice in a dialog. */
export const choiceList = (label: string, count = 0, multiple = false): Pick<Components.IonSelect, 'interface' | 'interfaceOptions'> =>
  multiple || count > LONGEST_POPOVER
    ? { interface: 'alert', interfaceOptions: { header: label, cssClass: 'long-choice' } }
    : { interface: 'popover', interfaceOptions: {} };

/** The back end's countries as choices, sorted by the character codes of their names. */
export const countriesByName = (countries: readonly Country[]): Choice[] =>
  recordsOf(countries)
    .filter(({ name, code }) => name && code)
    .map(({ name, code }) => ({ value: code, label: name }))
    .sort((a, b) => Number(a.label > b.label) - Number(a.label < b.label));
