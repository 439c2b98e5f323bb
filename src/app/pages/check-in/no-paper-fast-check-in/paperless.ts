/*
 * Defines the guest form and the request body of the paperless check-in. `paperlessTable` opens a
 * guest's record or a blank one, supplies the fields and saves the values unchanged;
 * `paperlessRequest` later joins those records with the stay. The keys come from `fieldsOf`, so a
 * field added there also turns up in new records and, since each record is spread into its entry,
 * in the request.
 */
import type { PersonField } from '../../../components/fields/person-form/person-fields';
import type { CheckInGuest, NpCheckInRequest } from '../../../models/check-in/fast-check-in';
import { dateText, dayText } from '../../../services/utils/format/days';
import { blankRecord, countryChoices, type FormContext, type GuestTable, LAST_EXPIRY, TRAVEL_DOCUMENTS } from '../party/party';

/**
 * These must match the keys of the two photo fields below: `newGuest` leaves them out of a blank
 * record by this list, and the document type names them in `clears`.
 */
const PHOTOS = ['documentFront', 'documentBack'];
/** The back end expects these, though the form doesn't ask for them. */
const NOT_ASKED = ['carBrand', 'carModel', 'carPlate', 'carType'];

const fieldsOf = ({ countries, text }: Pick<FormContext, 'countries' | 'text'>): PersonField[] => {
  // Called without `required`, so a blank choice comes first and both the nationality and the
  // birth country can be taken back.
  const country = { kind: 'choice', choices: countryChoices(countries) } as const;
  const photo = { kind: 'photo', clearText: text('NpFastCheckIn.CLEAR_DOCUMENT') } as const;
  const genders = [
    { value: 'M', label: text('NpFastCheckIn.GENDER_OPTIONS.MALE') },
    { value: 'F', label: text('NpFastCheckIn.GENDER_OPTIONS.FEMALE') },
  ];
  // The list is built anew on each call, so the latest birth date allowed is the day of that call.
  return [
    { key: 'firstName', label: 'First Name', autocomplete: 'given-name', required: true },
    { key: 'lastName', label: 'Last Name', autocomplete: 'family-name', required: true },
    { key: 'gender', label: 'Gender', kind: 'choice', choices: genders },
    { key: 'phoneNumber', label: 'Phone', kind: 'tel', autocomplete: 'tel' },
    { key: 'nationality', label: 'Nationality', ...country },
    { key: 'residenceTown', label: 'Residence Town', autocomplete: 'address-level2' },
    { key: 'residenceAddress', label: 'Residence Address', autocomplete: 'street-address' },
    { key: 'birthDate', label: 'Birth Date', kind: 'date', max: dayText(new Date()) },
    { key: 'birthCountry', label: 'Birth Country', ...country },
    { key: 'birthTown', label: 'Birth Town' },
    { key: 'primaryEmail', label: 'Primary Email', kind: 'email', autocomplete: 'email', required: true },
    { key: 'documentType', label: 'Document Type', kind: 'choice', choices: TRAVEL_DOCUMENTS, required: true, clears: PHOTOS },
    { key: 'documentNumber', label: 'Document Number', required: true },
    { key: 'documentIssueDate', label: 'Document Issue Date', kind: 'date', required: true },
    { key: 'documentExpirationDate', label: 'Document Expiration Date', kind: 'date', required: true, max: LAST_EXPIRY },
    { key: 'documentIssueLocation', label: 'Document Issue Location', required: true },
    { key: 'documentFront', label: 'Document Front Photo', captureText: text('NpFastCheckIn.CAPTURE_DOCUMENT_FRONT'), ...photo },
    { key: 'documentBack', label: 'Document Back Photo', captureText: text('NpFastCheckIn.CAPTURE_DOCUMENT_BACK'), ...photo },
  ];
};

/** A photo that was never taken is absent from a record, and null only once it has been cleared. */
const newGuest = (): CheckInGuest => {
  // Just the keys are used here, so an empty country list will do, and `String` stands in for the
  // translation by returning its argument.
  const keys = fieldsOf({ countries: [], text: String }).map(({ key }) => key);
  return blankRecord([...keys.filter((key) => !PHOTOS.includes(key)), ...NOT_ASKED]);
};

export const paperlessTable: GuestTable = {
  texts: {
    title: 'NpFastCheckIn.FAST CHECK-IN',
    emptyTitle: 'NpFastCheckIn.CARD_CUSTOMER_TITLE',
    emptyText: 'NpFastCheckIn.CARD_CUSTOMER_BODY',
    listTitle: 'NpFastCheckIn.BOOKING_GUESTS',
    add: 'NpFastCheckIn.ADD CUSTOMER',
    save: 'NpFastCheckIn.SAVE',
  },
  // Without an index, the look-up goes one past the end: in a party of two, `party[2]` is
  // undefined, and a blank record opens. Index 0 still finds the first guest, because `??` gives
  // way just for null and undefined.
  open: (party, index) => party[index ?? party.length] ?? newGuest(),
  // The fields don't depend on the entries, so `values` is ignored.
  fields: (_values, context) => fieldsOf(context),
  save: (values) => values,
};

export interface PaperlessStay {
  readonly confirmationNumber: string;
  readonly facilityCode: string;
  /** The local date and time. */
  readonly arrival: string;
  readonly nights: number;
}

/** The top level carries the local day of the arrival, and each entry its moment in UTC. */
export const paperlessRequest = (
  { confirmationNumber, facilityCode, arrival, nights }: PaperlessStay,
  party: readonly CheckInGuest[],
): NpCheckInRequest => {
  // An arrival at 01:30 on a device two hours ahead of UTC gives the top level that day and 01:30.
  // Each guest's entry gets 23:30 UTC of the day before as `arrivalDate`, beside the same local
  // 01:30 as `arrivalTime`. An arrival that can't be parsed makes `toISOString` throw a
  // RangeError, so it has to be validated before this call.
  const arrivalTime = dateText(arrival, 'HH:mm');
  return {
    arrivalDate: dayText(arrival),
    arrivalTime,
    nights,
    facilityCode,
    fromWebCheckin: true,
    reservationNumber: confirmationNumber,
    reservationPrivacyList: [{ privacyType: 'STORE', accepted: true }],
    reservationProfileList: party.map((guest, i) => ({
      ...guest,
      arrivalDate: new Date(arrival).toISOString(),
      arrivalTime,
      nights,
      primaryProfile: i === 0,
    })),
  };
};
