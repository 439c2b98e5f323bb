import { loginConsents } from './login-forms';

describe('a guest who logs in', () => {
  const both = { TermsAndPrivacyText: 'I accept the', TermsAndPrivacyTextPart2: 'terms', TermsAndPrivacyTextPart4: 'policy' };
  const single = { TermsText: 'Terms', PrivacyText: 'Privacy' };

  it.each([
    ['nothing without texts', {}, {}, []],
    ['for one consent to both documents', both, {}, ['termsAndPrivacyAccepted!']],
    ['not for that where it is hidden', { ...both, ...single }, { hideTermsAndPrivacyText: true }, ['termsAccepted!', 'privacyAccepted!']],
    ['nor where its whole block is hidden', both, { hideTermsAndPrivacy: true }, []],
    ['for a consent that may be left out', single, { privacyAcceptedIsOptional: true }, ['termsAccepted!', 'privacyAccepted']],
    ['whatever the switches of the sign-up say', single, { disableTermsAndConditions: true }, ['termsAccepted!', 'privacyAccepted!']],
  ])('is asked %s', (_what, texts, login, rows) => {
    expect(loginConsents(texts, login).map(({ name, required }) => (required ? `${name}!` : name))).toEqual(rows);
  });
});
