import type { AutocompleteTypes } from '@ionic/core';
import { environment } from '../../../../environments/environment';
import type { LoginRecord } from '../../../configurations/model';
import type { LoginForm } from '../../../models/login';
import { dayText } from '../../../services/utils/format/days';
import { bothDocuments, type ConsentRow, type SignInTexts } from '../consents';

interface LoginField {
  readonly name: string;
  readonly label: string;
  readonly kind?: 'email' | 'password' | 'date';
  readonly autocomplete?: AutocompleteTypes;
  /** Shown in the field instead of its label. */
  readonly placeholder?: string;
  readonly optional?: boolean;
}

type Values = Readonly<Partial<Record<string, string | null>>>;

/** A login method. */
export interface LoginWay {
  readonly name: 'confirmationNumber' | 'dates' | 'room' | 'user';
  readonly offered: boolean;
  readonly fields: readonly LoginField[];
  /** Optional texts above and below the fields. */
  readonly heading?: string;
  readonly note?: string;
  /** Builds the request body, with its members in the order in which they are sent. */
  readonly request: (values: Values) => LoginForm;
}

const { login = {} } = environment.hotelEnvironment.config;

const surname: LoginField = { name: 'surname', label: 'signIn.surname', autocomplete: 'family-name' };
const confirmationNumber: LoginField = { name: 'confirmationNumber', label: 'signIn.confirmationNumber' };
const text = (value: string | null | undefined): string => value ?? '';

const all: readonly LoginWay[] = [
  {
    name: 'confirmationNumber',
    offered: !!login.showConfirmationNumberForm,
    fields: [confirmationNumber, surname, { name: 'email', label: 'signIn.email', kind: 'email', autocomplete: 'email' }],
    note: 'confirmationNumberDescription',
    request: (values) => ({
      cn: text(values.confirmationNumber),
      surname: text(values.surname),
      email: text(values.email),
      loginType: 'confirmationNumber',
    }),
  },
  {
    name: 'dates',
    offered: !!login.showDatesForm,
    fields: [
      { name: 'checkInDate', label: 'signIn.checkInDateLabel', kind: 'date' },
      { name: 'checkOutDate', label: 'signIn.checkOutDateLabel', kind: 'date' },
      surname,
      { ...confirmationNumber, optional: true },
    ],
    heading: 'dateFormDescription',
    request: (values) => ({
      checkinDate: dayText(values.checkInDate),
      checkoutDate: dayText(values.checkOutDate),
      surname: text(values.surname),
      ...(values.confirmationNumber && { cn: values.confirmationNumber }),
      loginType: 'dates',
    }),
  },
  {
    name: 'room',
    offered: !login.hideRoomForm,
    fields: [{ name: 'room', label: 'signIn.roomNumber' }, surname],
    heading: 'roomFormDescription',
    request: (values) => ({ room: text(values.room), surname: text(values.surname), loginType: login.loginRoomTyle ?? 'room' }),
  },
  {
    name: 'user',
    offered: !login.hideUserForm,
    fields: [
      { name: 'nickname', label: 'signIn.username', autocomplete: 'username', placeholder: login.usernamePlaceholder },
      {
        name: 'password',
        label: 'signIn.password',
        kind: 'password',
        autocomplete: 'current-password',
        placeholder: login.passwordPlaceholder,
      },
    ],
    heading: 'emailFormDescription',
    request: (values) => ({
      nickname: text(values.nickname),
      password: text(values.password),
      loginType: login.loginUserTyle ?? 'user',
    }),
  },
];

/** The login methods that the property offers, in display order. */
export const loginWays = all.filter(({ offered }) => offered);

/** If several forms are valid, the first in this order is sent. */
export const PREFERENCE: readonly LoginWay['name'][] = ['room', 'user', 'confirmationNumber', 'dates'];

export type LoginConsentRow = Pick<ConsentRow, 'text' | 'links' | 'required'> & {
  readonly name: 'termsAndPrivacyAccepted' | 'termsAccepted' | 'privacyAccepted';
};

/** The consents asked for at each login. */
export const loginConsents = (texts: SignInTexts, record: LoginRecord = {}): readonly LoginConsentRow[] => {
  const { Here: here, TermsText, PrivacyText } = texts;
  const hidesBoth = !!record.hideTermsAndPrivacyText || !!record.hideTermsAndPrivacy;
  const hasBoth = !hidesBoth && (texts.TermsAndPrivacyText || texts.TermsAndPrivacyTextPart2);
  const rows: readonly (LoginConsentRow | '' | false | undefined)[] = [
    hasBoth && { name: 'termsAndPrivacyAccepted', ...bothDocuments(texts), required: true },
    TermsText && { name: 'termsAccepted', text: TermsText, links: [{ text: texts.HereTerms, document: 'terms' }], required: true },
    PrivacyText && {
      name: 'privacyAccepted',
      text: PrivacyText,
      links: [{ text: here, document: 'privacy' }],
      required: !record.privacyAcceptedIsOptional,
    },
  ];
  return rows.filter((row) => !!row);
};
