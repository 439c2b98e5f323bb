/*
 * Defines the fields of a check-in guest, judges how far each form is, and turns the forms into
 * records for the booking engine. The fields from guestFields are what stateOf checks values
 * against, and validateGroupForm decides on the resulting states. guestRecords does not check
 * completeness, so a caller has to do that first.
 */
import type { Choice } from '../../../../components/fields/choices';
import { type PersonField, type PersonValues, wrongFields } from '../../../../components/fields/person-form/person-fields';
import { textOf } from '../../../../models/records';
import type { PersonState } from '../../shared/person-section.component';
import type { BookwizeGuestRecord } from '../bookwize-fast-checkin.service';

export interface GuestForm {
  /** Only the fields that the guest has edited. */
  readonly values: PersonValues;
  /** The hotel gets a document that was never entered as empty text, and a cleared one as null. */
  readonly wasCleared?: boolean;
}

export const guestFields = (countries: readonly Choice[], translate: (key: string) => string): PersonField[] => {
  const text = (name: string) => translate(`BookwizeFastCheckIn.${name}`);
  const choice = (choices: readonly Choice[]) => ({ kind: 'choice', choices, placeholder: text('SelectOne') }) as const;
  // Each value is also the last part of its translation key, so 'Mr' is labelled by
  // BookwizeFastCheckIn.Mr. 'Unknown' is a real value, which lets a guest satisfy a required field
  // without telling.
  const oneOf = (...values: string[]) =>
    choice([{ value: 'Unknown', label: '-' }, ...values.map((value) => ({ value, label: text(value) }))]);
  const documents = [
    { value: '', label: '-' },
    { value: 'Identity Card', label: text('IdentityCard') },
    { value: 'Passport', label: text('Passport') },
    { value: 'Driving License', label: text('DrivingLicense') },
  ];
  // The keys must match the ones that guestRecords reads from the values.
  return [
    { key: 'Title', label: text('FTitle'), required: true, ...oneOf('Mr', 'Mrs', 'Miss', 'Ms', 'Dr') },
    { key: 'FirstName', label: text('FFirstName'), autocomplete: 'given-name', required: true },
    { key: 'LastName', label: text('FLastName'), autocomplete: 'family-name', required: true },
    { key: 'Gender', label: text('FGender'), required: true, ...oneOf('Male', 'Female') },
    { key: 'Telephone', label: text('FTelephone'), required: true, kind: 'tel', autocomplete: 'tel' },
    { key: 'Address', label: text('FAddress'), autocomplete: 'street-address', required: true },
    { key: 'Country', label: text('FCountry'), required: true, ...choice(countries) },
    { key: 'Birthday', label: text('FDateOfBirth'), kind: 'date' },
    { key: 'Email', label: text('FEmail'), required: true, kind: 'email', autocomplete: 'email' },
    { key: 'DocumentAuthority', label: text('FDocumentType'), ...choice(documents) },
    { key: 'DocumentNumber', label: text('FDocumentNumber') },
    { key: 'Occupation', label: text('FOccupation') },
  ];
};

/** A birthday alone leaves a form untouched. */
export const stateOf = (fields: readonly PersonField[], { values }: GuestForm): PersonState => {
  // Completeness is tested first, so the check below sees only forms with a wrong or missing
  // field. There, a key counts even if its text was erased: { FirstName: '' } is incomplete, while
  // { Birthday: '2001-01-01' } is untouched.
  if (!wrongFields(fields, values).length) return 'complete';
  return Object.keys(values).some((key) => key !== 'Birthday') ? 'incomplete' : 'untouched';
};

/** The lead guest's form must be complete; any other may be left out, but not left half done. */
export const validateGroupForm = (states: readonly PersonState[]): boolean => states[0] === 'complete' && !states.includes('incomplete');

/** The records of complete forms, which fill the rooms in order; undefined if there are more of them than places. */
export const guestRecords = (forms: readonly GuestForm[], roomAllocation: readonly number[]): BookwizeGuestRecord[] | undefined => {
  // Lists the places room by room: sizes [2, 1] give 0.0, 0.1 and 1.0 as RoomIndex.Index. No room
  // needs more places than there are forms, so the cap keeps a huge size from building a huge
  // array.
  const places = roomAllocation.flatMap((size, RoomIndex) =>
    Array.from({ length: Math.min(size, forms.length) }, (_, Index) => ({ Index, RoomIndex })),
  );
  if (places.length < forms.length) return undefined;
  return forms.map(({ values, wasCleared }, i) => {
    const entry = (key: string) => textOf(values[key]);
    // Null needs both a clearing and no later edit: once the key is in values, its text is sent,
    // even if empty.
    const document = (key: string) => (wasCleared && !(key in values) ? null : entry(key));
    // The length check above guarantees a place for each form.
    return {
      Title: entry('Title'),
      FirstName: entry('FirstName'),
      LastName: entry('LastName'),
      Gender: entry('Gender'),
      Telephone: entry('Telephone'),
      Address: entry('Address'),
      Country: entry('Country'),
      Birthday: entry('Birthday') || null,
      Email: entry('Email'),
      DocumentAuthority: document('DocumentAuthority'),
      DocumentNumber: document('DocumentNumber'),
      Occupation: entry('Occupation') || null,
      ...places[i]!,
      Id: 0,
    };
  });
};
