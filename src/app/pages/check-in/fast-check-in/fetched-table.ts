/*
 * Translates a property's field map into the guest table that the form works with. `open` copies a
 * guest and lifts the details in `documentInfo` to the top level, where the inputs can reach them.
 * `fields` lists the inputs for the current values, and `save` puts the chosen document's details
 * back into `documentInfo`. All three depend on the keys in DOCUMENTS, so a new document needs its
 * number, expiry and photo keys there, in that order.
 */
import type { PersonField, PersonValues } from '../../../components/fields/person-form/person-fields';
import type { FastCheckInRecord } from '../../../configurations/model';
import type { CheckInFormField, CheckInFormFields } from '../../../models/check-in/fast-check-in';
import { dayText } from '../../../services/utils/format/days';
import { CustomValidator } from '../../../validators/custom-validator';
import { countryChoices, type FormContext, type GuestTable, LAST_EXPIRY, TRAVEL_DOCUMENTS } from '../party/party';
import { isMinor, newGuest } from './guest-rules';

const TEXTS: GuestTable['texts'] = {
  title: 'FastCheckIn.FAST CHECK-IN',
  emptyTitle: 'FastCheckIn.CARD_CUSTOMER_TITLE',
  emptyText: 'FastCheckIn.CARD_CUSTOMER_BODY',
  listTitle: 'FastCheckIn.BOOKING_GUESTS',
  add: 'FastCheckIn.ADD CUSTOMER',
  save: 'FastCheckIn.SAVE',
};

const GENDERS = [
  { value: 'other', label: 'FastCheckIn.GENDER_OPTIONS.OTHER' },
  { value: 'male', label: 'FastCheckIn.GENDER_OPTIONS.MALE' },
  { value: 'female', label: 'FastCheckIn.GENDER_OPTIONS.FEMALE' },
];

/** The travel documents, each with the keys of its number, expiry date and photo. */
const DOCUMENTS = [
  { kind: 'idCard', keys: ['idNumber', 'idExpiration', 'idPhoto'], capture: 'FastCheckIn.CAPTURE_ID' },
  { kind: 'passport', keys: ['passNumber', 'passExpiration', 'passPhoto'], capture: 'FastCheckIn.CAPTURE_PASSPORT' },
  { kind: 'dlCard', keys: ['dlNumber', 'dlExpiration', 'dlPhoto'], capture: 'FastCheckIn.CAPTURE_DL' },
] as const;
const DOCUMENT_KEYS: readonly string[] = DOCUMENTS.flatMap(({ keys }) => keys);

/**
 * A key without a definition gives an optional field with an empty label.
 */
const fieldOf = (key: string, definition?: CheckInFormField | null): PersonField => ({
  key,
  label: definition?.title ?? '',
  required: !!definition?.required,
});

/** The guest table of a property's field map. While the form is open, the chosen document's details stand among the other entries. */
export const fetchedTable = (map: CheckInFormFields, locks: FastCheckInRecord = {}): GuestTable => {
  const options = map.document?.options ?? {};
  // Offers the documents that the map has an entry for: `{ passport: null }` offers none. The
  // property's own title wins over the default label.
  const documentChoices = TRAVEL_DOCUMENTS.filter(({ value }) => options[value]).map(({ value, label }) => ({
    value,
    label: options[value]?.title || label,
  }));
  // The guest's document must also be one that the map offers. A guest with 'passport', where the
  // map has just `dlCard`, has no chosen document and gets no inputs for its details.
  const chosenDocument = (values: PersonValues) => DOCUMENTS.find(({ kind }) => kind === values.document && options[kind]);

  // The order of the inputs is that of `known`, not of the map, and a key is enough for an input
  // even if its definition is empty. The list depends on the values: a required e-mail becomes
  // optional once the birthday is a minor's.
  const mainFields = (values: PersonValues, { party, index, countries, text }: FormContext): PersonField[] => {
    const field = (key: string) => fieldOf(key, map[key]);
    // Locks the first guest's name, provided that the party already has one. The test reads the
    // stored guest and not the form's values, so an empty name can be filled in and doesn't lock
    // while it is typed. A new guest has no index and is not locked.
    const name = (key: string, locked?: boolean) => ({ ...field(key), readonly: !!locked && index === 0 && !!party[0]?.[key] });
    const country = (key: string): PersonField => ({
      ...field(key),
      kind: 'choice',
      choices: countryChoices(countries, field(key).required),
    });
    const otherEmails = party.filter((_, i) => i !== index).map(({ email }) => email);
    const known: PersonField[] = [
      { ...name('firstName', locks.disableLeaderName), autocomplete: 'given-name' },
      { ...name('lastName', locks.disableLeaderSurname), autocomplete: 'family-name' },
      { ...field('gender'), kind: 'choice', choices: GENDERS.map(({ value, label }) => ({ value, label: text(label) })) },
      { ...field('phone'), kind: 'tel', autocomplete: 'tel' },
      { ...field('street'), autocomplete: 'street-address' },
      country('countryCode'),
      country('nationalityCode'),
      { ...field('birthday'), kind: 'date', max: dayText(new Date()) },
      {
        ...field('email'),
        kind: 'email',
        autocomplete: 'email',
        required: field('email').required && !isMinor(values.birthday),
        rule: CustomValidator.duplicateValues(otherEmails),
      },
      {
        ...field('document'),
        kind: 'choice',
        choices: documentChoices,
        clears: DOCUMENT_KEYS,
      },
    ];
    // Without a document to choose from, the guest could never answer a required choice.
    return known.filter(({ key }) => key in map && (key !== 'document' || documentChoices.length));
  };

  // Takes the keys apart by position, as number, expiry and photo. Labels and required flags come
  // from the chosen option, not from the top level of the map.
  const documentFields = (values: PersonValues, { text }: FormContext): PersonField[] => {
    const chosen = chosenDocument(values);
    if (!chosen) return [];
    const field = (key: string) => fieldOf(key, options[chosen.kind]?.fields?.[key]);
    const [number, expiry, photo] = chosen.keys;
    return [
      field(number),
      { ...field(expiry), kind: 'date', max: LAST_EXPIRY },
      { ...field(photo), kind: 'photo', captureText: text(chosen.capture), clearText: text('FastCheckIn.CLEAR_DOCUMENT') },
    ];
  };

  return {
    texts: TEXTS,
    // Without an index it looks one place past the end of the party, finds nothing and starts a
    // new guest. The spread makes a copy, so replacing a value in the form leaves the party's
    // record alone.
    open: (party, index) => {
      const guest = party[index ?? party.length] ?? newGuest(map, party);
      return { ...guest, ...(guest.documentInfo as PersonValues | undefined) };
    },
    fields: (values, context) => [...mainFields(values, context), ...documentFields(values, context)],
    // Drops the lifted document keys from the top level, unless the map itself has them, and keeps
    // other unknown keys. An idCard with the number '1' and nothing else gives `{ idNumber: '1',
    // idExpiration: null, idPhoto: null }`, which overrides an older `documentInfo`. The guest is
    // marked as valid without a test here, so the values have to be checked before.
    save: (values) => {
      const chosen = chosenDocument(values);
      return {
        ...Object.fromEntries(Object.entries(values).filter(([key]) => key in map || !DOCUMENT_KEYS.includes(key))),
        firstName: values.firstName ?? null,
        lastName: values.lastName ?? null,
        ...(chosen && { documentInfo: Object.fromEntries(chosen.keys.map((key) => [key, values[key] ?? null])) }),
        valid: true,
      };
    },
  };
};
