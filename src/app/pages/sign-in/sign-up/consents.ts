import type { LoginRecord } from '../../../configurations/model';

/** The texts of the log-in screens. Which of the optional ones a property has says what it asks its guests. */
export type SignInTexts = Readonly<Partial<Record<string, string>>>;

export interface DocumentLink {
  readonly text?: string;
  readonly document: 'terms' | 'privacy';
}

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

/** What a new guest is asked to agree to. Only what shows can be required. */
export const consentRows = (
  texts: SignInTexts,
  { disableTermsAndConditions, disablePrivacyPolicy }: LoginRecord = {},
): readonly ConsentRow[] => {
  const { TermsAndPrivacyText: both, TermsAndPrivacyTextPart2: terms, TermsAndPrivacyTextPart4: policy, Here: here } = texts;
  const { TermsText, PrivacyText, ConsentMarketingText, ConsentPersonalDataText } = texts;
  const privacyLink: DocumentLink = { text: policy, document: 'privacy' };

  const rows: readonly (ConsentRow | '' | false | undefined)[] = [
    both && {
      name: 'acceptTermsAndPrivacy',
      text: terms ? joined(both, terms, texts.TermsAndPrivacyTextPart3, policy, texts.TermsAndPrivacyTextPart5) : both,
      links: terms ? [{ text: terms, document: 'terms' }, privacyLink] : [{ text: here, document: 'privacy' }],
      required: true,
    },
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
  return rows.filter((row) => !!row);
};
