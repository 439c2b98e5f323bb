/*
 * Translates between the cruise system's booking and the entries of the passenger forms.
 * lookUpBody makes the request that finds a booking, participantsOf and prefilled turn the reply
 * into starting values, participantFields describes the inputs for the current values, and
 * checkInBody builds the update. Entries and passengers are matched by position alone, so both
 * directions rely on participantsOf giving the same order.
 */
import type { Choice } from '../../../../components/fields/choices';
import type { PersonField, PersonValues } from '../../../../components/fields/person-form/person-fields';
import type { CruiseBooking, CruiseBookingRequest, Participant } from '../../../../models/cruise';
import { recordsOf, textOf } from '../../../../models/records';
import { dayText } from '../../../../services/utils/format/days';

export interface IsoChoices {
  readonly languages: readonly Choice[];
  readonly countries: readonly Choice[];
}

/**
 * An entry with an @ goes out as Email, any other as PaxName, and the unused one is sent as empty
 * text. Nothing is trimmed: "a@b " keeps its space.
 */
export const lookUpBody = (BookingNo: string, surnameOrEmail: string): CruiseBookingRequest => {
  const [Email, PaxName] = surnameOrEmail.includes('@') ? [surnameOrEmail, ''] : ['', surnameOrEmail];
  return { SessionInfo: { Profile: 'P', Language: 'ENG', Version: '1' }, BookingContext: { BookingNo, Email, PaxName, LockBooking: 'F' } };
};

/**
 * A null booking or a missing list gives an empty list, which the look-up treats as not found.
 */
export const participantsOf = (booking: CruiseBooking | null): readonly Participant[] =>
  recordsOf(booking?.ParticipantList?.ParticipantData);

/** Leaves out a time and its zone, which could move a birthday to the day before. */
const dayOf = (date: unknown): string => dayText(textOf(date).replace(/T.*/, ''));

/** The entries that a passenger's form starts with. */
export const prefilled = ({ PassportData: passport, ...person }: Participant): PersonValues => ({
  FirstName: textOf(person.FirstName),
  LastName: textOf(person.LastName),
  LanguageCode: person.LanguageCode,
  NationalityCode: person.NationalityCode,
  DateOfBirth: dayOf(person.DateOfBirth),
  Gender: person.Gender,
  PassportNo: textOf(passport?.PassportNo),
  PassportExpireDate: dayOf(passport?.PassportExpireDate),
  PassportIssuedDate: dayOf(passport?.PassportIssuedDate),
  PassportIssuedAt: textOf(passport?.PassportIssuedAt),
});

/** A passport is optional, but one with a number needs its other details too. */
export const participantFields = (
  values: PersonValues,
  { languages, countries }: IsoChoices,
  text: (key: string) => string,
): PersonField[] => {
  // rest is spread last, so it can override the default of required: true, as the passport fields
  // do.
  const field = (key: string, rest?: Partial<PersonField>) => ({ key, label: text(`Pemmory.FastCheckIn.${key}`), required: true, ...rest });
  const choice = (choices: readonly Choice[]) => ({ kind: 'choice', choices, placeholder: text('Pemmory.FastCheckIn.SelectOne') }) as const;
  // Everything hangs on the number: while it is empty, the other three passport fields are
  // optional and disabled; with "X" entered they become required and editable.
  const passport = { required: !!values.PassportNo, disabled: !values.PassportNo };
  const genders = [
    { value: 'F', label: text('FastCheckIn.GENDER_OPTIONS.FEMALE') },
    { value: 'M', label: text('FastCheckIn.GENDER_OPTIONS.MALE') },
  ];
  return [
    field('FirstName', { autocomplete: 'given-name' }),
    field('LastName', { autocomplete: 'family-name' }),
    field('LanguageCode', choice(languages)),
    field('NationalityCode', choice(countries)),
    field('DateOfBirth', { kind: 'date' }),
    field('Gender', choice(genders)),
    field('PassportNo', { required: passport.required }),
    field('PassportExpireDate', { kind: 'date', ...passport }),
    field('PassportIssuedDate', { kind: 'date', ...passport }),
    field('PassportIssuedAt', passport),
  ];
};

/**
 * Builds an update from the entries, taking nothing but PersonNo from the original record. Missing
 * entries become empty text. With an empty PassportNo the spread adds nothing, so PassportData is
 * absent altogether, even if a place of issue such as "Oslo" is still among the values.
 */
const updated = ({ PersonNo }: Participant, values: PersonValues = {}): Participant => {
  const entries = (...keys: string[]) => Object.fromEntries(keys.map((key) => [key, textOf(values[key])]));
  return {
    Action: 'UPD',
    ...entries('LastName', 'FirstName', 'LanguageCode', 'NationalityCode', 'DateOfBirth', 'Gender'),
    ...(!!values.PassportNo && { PassportData: entries('PassportNo', 'PassportExpireDate', 'PassportIssuedDate', 'PassportIssuedAt') }),
    PersonNo,
  };
};

/** `forms` holds each participant's entries, in the booking's order. */
export const checkInBody = (booking: CruiseBooking, forms: readonly PersonValues[]): CruiseBooking => ({
  SessionInfo: booking.SessionInfo,
  BookingContext: booking.BookingContext,
  ParticipantList: { ParticipantData: participantsOf(booking).map((participant, i) => updated(participant, forms[i])) },
});
