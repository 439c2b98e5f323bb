import type { DocumentLink } from '../../components/fields/consent/consent.component';
import type { LoginRecord } from '../../configurations/model';

/** The translations of the login screens. The optional keys that a property defines determine which consents it asks for. */
export type SignInTexts = Readonly<Partial<Record<string, string>>>;

export interface ConsentRow {
  readonly name: 'acceptTermsAndPrivacy' | 'termsAndConditions' | 'privacyPolicy' | 'allowMarketingEmail' | 'allowPersonalDataProcessing';
  readonly text: string;
  readonly links: readonly DocumentLink[];
  readonly required?: boolean;
  readonly disabled?: boolean;
}

const joined = (...texts: (string | undefined)[]): string => texts.filter(Boolean).join(' ');

/** One checkbox for both documents, with a link to each if the translations name them separately. */
export const bothDocuments = (texts: SignInTexts): Pick<ConsentRow, 'text' | 'links'> => {
  const { TermsAndPrivacyText: text, TermsAndPrivacyTextPart2: terms, TermsAndPrivacyTextPart4: policy } = texts;
  if (!terms) return { text: text ?? '', links: [{ text: texts.Here, document: 'privacy' }] };
  return {
    text: joined(text, terms, texts.TermsAndPrivacyTextPart3, policy, texts.TermsAndPrivacyTextPart5),
    links: [
      { text: terms, document: 'terms' },
      { text: policy, document: 'privacy' },
    ],
  };
};

/** Whether the texts name every document that a new guest must accept. A property that offers no sign-up may lack them. */
export const namesDocuments = (texts: SignInTexts, { disableTermsAndConditions, disablePrivacyPolicy }: LoginRecord = {}): boolean =>
  !!texts.TermsAndPrivacyText || ((!!disableTermsAndConditions || !!texts.TermsText) && (!!disablePrivacyPolicy || !!texts.PrivacyText));

/** The consents asked for at sign-up. Only visible ones can be required. */
export const consentRows = (
  texts: SignInTexts,
  { disableTermsAndConditions, disablePrivacyPolicy, signUpCssClass }: LoginRecord = {},
): readonly ConsentRow[] => {
  const { Here: here, TermsText, PrivacyText, ConsentMarketingText, ConsentPersonalDataText } = texts;
  const privacyLink: DocumentLink = { text: texts.TermsAndPrivacyTextPart4, document: 'privacy' };

  const rows: readonly (ConsentRow | '' | false | undefined)[] = [
    texts.TermsAndPrivacyText && { name: 'acceptTermsAndPrivacy', ...bothDocuments(texts), required: true },
    TermsText && {
      name: 'termsAndConditions',
      text: TermsText,
      links: [{ text: texts.HereTerms, document: 'terms', isVague: true }],
      required: true,
      disabled: disableTermsAndConditions,
    },
    !disablePrivacyPolicy &&
      PrivacyText && {
        name: 'privacyPolicy',
        text: joined(PrivacyText, texts.ConsentMarketingText_2),
        links: [{ text: here, document: 'privacy', isVague: true }],
        required: true,
      },
    ConsentMarketingText && { name: 'allowMarketingEmail', text: ConsentMarketingText, links: [privacyLink] },
    ConsentPersonalDataText && { name: 'allowPersonalDataProcessing', text: ConsentPersonalDataText, links: [privacyLink] },
  ];
  const shown = rows.filter((row) => !!row);
  // This look omits the links under the last checkbox and under the sentence that names both documents.
  const isPlain = ({ name }: ConsentRow, i: number) =>
    signUpCssClass === 'zandrel' && (i === shown.length - 1 || (name === 'acceptTermsAndPrivacy' && !!texts.TermsAndPrivacyTextPart2));
  return shown.map((row, i) => (isPlain(row, i) ? { ...row, links: [] } : row));
};
