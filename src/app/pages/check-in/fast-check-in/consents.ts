import type { UserConsents } from '../../../models/sign-in/user-consents';

type ConsentName = keyof UserConsents;
export type Ticks = Readonly<Partial<Record<ConsentName, boolean | null>>>;

/** In the order of screen and request. `text` is a key of the "signIn" group, and `isLegal` marks the two that a set may require. */
const CONSENTS = [
  { name: 'allowMarketingEmail', text: 'ConsentMarketingText', document: 'privacy', isLegal: false },
  { name: 'allowPersonalDataProcessing', text: 'ConsentPersonalDataText', document: 'privacy', isLegal: false },
  { name: 'acceptPrivacyPolicy', text: 'ConsentPrivacyText', document: 'privacy', isLegal: true },
  { name: 'acceptTermsAndConditions', text: 'ConsentTnCDataText', document: 'terms', isLegal: true },
] as const;

export type SignInTexts = Readonly<Partial<Record<string, string>>>;

/** A property asks for the consents that it has a text for. */
export const consentRows = (texts: SignInTexts) =>
  CONSENTS.flatMap(({ name, text, document }) => {
    const here = document === 'terms' ? texts.HereTerms : texts.Here;
    return texts[text] ? [{ name, text: texts[text], links: [{ text: here, document, isVague: true }] }] : [];
  });

/** A consent that isn't asked for is null, and so is an untouched legal one unless the set requires it. */
export const consentsOf = (ticks: Ticks, texts: SignInTexts, areRequired: boolean): UserConsents => {
  const entries = CONSENTS.map(({ name, text, isLegal }) => [
    name,
    texts[text] ? (ticks[name] ?? (isLegal && !areRequired ? null : false)) : null,
  ]);
  return Object.fromEntries(entries) as Record<ConsentName, boolean | null>;
};
