import { inject, type ResourceRef } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { map } from 'rxjs';
import { type Choice, countriesByName } from '../../../components/fields/choices';
import type { PersonField, PersonValues } from '../../../components/fields/person-form/person-fields';
import type { CheckInGuest } from '../../../models/check-in/fast-check-in';
import { CountryService } from '../../../services/api/country.service';

/** What a guest's fields may depend on, besides that guest's own entries. */
export interface FormContext {
  readonly party: readonly CheckInGuest[];
  /** The guest's position; absent for a new one. */
  readonly index?: number;
  readonly countries: readonly Choice[];
  readonly text: (key: string) => string;
}

/** How one wizard's guest records are created, asked for and saved. */
export interface GuestTable {
  /** Translation keys. */
  readonly texts: Readonly<Record<'title' | 'emptyTitle' | 'emptyText' | 'listTitle' | 'add' | 'save', string>>;
  /** The entries that the form opens with, for a new guest or for one of the party. */
  open(party: readonly CheckInGuest[], index?: number): PersonValues;
  fields(values: PersonValues, context: FormContext): PersonField[];
  save(values: PersonValues): CheckInGuest;
}

export type Countries = ResourceRef<Choice[] | undefined>;

/** Loads the country choices, sorted by name. Call it in an injection context. */
export const injectCountries = (codes: 'alpha2' | 'alpha3'): Countries => {
  const countries = inject(CountryService);
  return rxResource({ stream: () => countries.getCountries(codes).pipe(map(countriesByName)) });
};

/** An optional country can be taken back with a blank choice. */
export const countryChoices = (countries: readonly Choice[], required?: boolean): readonly Choice[] =>
  required ? countries : [{ value: '', label: '–' }, ...countries];

/** The travel documents, in the order of their choice. */
export const TRAVEL_DOCUMENTS: readonly Choice[] = [
  { value: 'idCard', label: 'ID Card' },
  { value: 'passport', label: 'Passport' },
  { value: 'dlCard', label: 'Driving licence' },
];

/** The last day that an expiry date may have. */
export const LAST_EXPIRY = '2099-12-31';

export const blankRecord = (keys: readonly string[]): CheckInGuest => Object.fromEntries(keys.map((key) => [key, null]));

export const nameOf = ({ firstName, lastName }: CheckInGuest): string => [firstName, lastName].filter(Boolean).join(' ');

const withFirstAsLead = (party: readonly CheckInGuest[]): CheckInGuest[] => party.map((guest, i) => ({ ...guest, isMaster: i === 0 }));

export const moved = (party: readonly CheckInGuest[], from: number, to: number): CheckInGuest[] => {
  const rest = party.filter((_, i) => i !== from);
  return withFirstAsLead([...rest.slice(0, to), ...party.slice(from, from + 1), ...rest.slice(to)]);
};

export const without = (
  party: readonly CheckInGuest[],
  isRemoved: (guest: CheckInGuest, index: number) => boolean,
): readonly CheckInGuest[] => (party.some(isRemoved) ? withFirstAsLead(party.filter((guest, i) => !isRemoved(guest, i))) : party);
