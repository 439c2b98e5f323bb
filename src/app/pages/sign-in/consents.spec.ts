/*
 * Tests which consents a new guest is asked for, and then that each configuration with sign-up has
 * the texts its consents need. The first part uses small made-up texts, the second the real
 * configuration sets and their English texts.
 */
import { textsOf } from '../../../../tools/merged-texts';
import * as sets from '../../configurations';
import * as environments from '../../configurations/environments';
import type { ConfigurationSet } from '../../configurations/model';
import { consentRows, namesDocuments, type SignInTexts } from './consents';

describe('a new guest', () => {
  const single = { TermsText: 'Terms', PrivacyText: 'Privacy' };
  // Part 3 is left out on purpose of the case: the sentence expected below still has single
  // spaces.
  const long = { TermsAndPrivacyText: 'I accept the', TermsAndPrivacyTextPart2: 'terms', TermsAndPrivacyTextPart4: 'policy' };

  it.each([
    ['nothing without texts', {}, {}, []],
    ['for one consent to both documents', { TermsAndPrivacyText: 'Both' }, {}, ['acceptTermsAndPrivacy!']],
    ['for each document', single, {}, ['termsAndConditions!', 'privacyPolicy!']],
    ['not for the privacy policy where that is switched off', single, { disablePrivacyPolicy: true }, ['termsAndConditions!']],
    ['for advertising, which may be refused', { ConsentMarketingText: 'News' }, {}, ['allowMarketingEmail']],
  ])('is asked %s', (_what, texts, login, rows) => {
    // A required consent gets a '!', so one list of strings checks names, order and duty together.
    expect(consentRows(texts, login).map(({ name, required }) => (required ? `${name}!` : name))).toEqual(rows);
  });

  it('reads one sentence with a link to each document', () => {
    const [row] = consentRows(long);
    expect(row?.text).toBe('I accept the terms policy');
    expect(row?.links.map(({ document }) => document)).toEqual(['terms', 'privacy']);
  });
});

/**
 * A set without `login` stays in, since only an explicit `disableSignUp` takes it out.
 */
const withSignUp = (Object.entries(sets) as [keyof typeof sets, ConfigurationSet][]).filter(([, { login }]) => !login?.disableSignUp);

it.each(withSignUp)('%s has the text of every consent that its sign-up requires', (name, { login = {} }) => {
  const texts = textsOf(environments[name].hotelName, 'en').signIn as SignInTexts;
  // Passed to `expect` as its message, so a failure names the file to complete.
  const lack = `src/i18n/${environments[name].hotelName}/en.json lacks signIn.TermsText or signIn.PrivacyText`;
  expect(namesDocuments(texts, login), lack).toBe(true);
});
