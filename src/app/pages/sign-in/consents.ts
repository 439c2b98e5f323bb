import type { DocumentLink } from '../../components/fields/consent/consent.component';
import type { LoginRecord } from '../../configurations/model';

/** The texts of the log-in screens. Which of the optional ones a property has says what it asks its guests. */
export type SignInTexts = Readonly<Partial<Record<string, string>>>;

export interface ConsentRow {
  readonly name: 'acceptTermsAndPrivacy' | 'termsAndConditions' | 'privacyPolicy' | 'allowMarketingEmail' | 'allowPersonalDataProcessing';
  readonly text: string;
  readonly links: readonly DocumentLink[];
  readonly required?: boolean;
  readonly disabled?: boolean;
}

/** Properties whose one box stands for advertising and for the use of personal data. */
export const ONE_BOX_FOR_BOTH = ['nomberra'];

const joined = (...texts: (string | undefined)[]): string => texts.filter(Boolean).join(' ');

/** One box for both documents. Where the texts name each of them, each has its link. */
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

/** What a new guest is asked to agree to. Only what shows can be required. */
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
      links: [{ text: here, document: 'terms' }],
      required: true,
      disabled: disableTermsAndConditions,
    },
    !disablePrivacyPolicy &&
      PrivacyText && {
        name: 'privacyPolicy',
        text: joined(PrivacyText, texts.ConsentMarketingText_2),
        links: [{ text: here, document: 'privacy' }],
        required: true,
      },
    ConsentMarketingText && { name: 'allowMarketingEmail', text: ConsentMarketingText, links: [privacyLink] },
    ConsentPersonalDataText && { name: 'allowPersonalDataProcessing', text: ConsentPersonalDataText, links: [privacyLink] },
  ];
  const shown = rows.filter((row) => !!row);
  // This look repeats no link under the last box, nor under the sentence that names both documents.
  const isPlain = ({ name }: ConsentRow, i: number) =>
    signUpCssClass === 'zandrel' && (i === shown.length - 1 || (name === 'acceptTermsAndPrivacy' && !!texts.TermsAndPrivacyTextPart2));
  return shown.map((row, i) => (isPlain(row, i) ? { ...row, links: [] } : row));
};
