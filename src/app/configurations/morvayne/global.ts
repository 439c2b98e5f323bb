/*
 * Sets the group's colours, languages, start pages and handling of outside links. The web check-in
 * address is read once, when the module loads, and its host feeds both the restricted addresses
 * and the link rewriting, so the two stay in step.
 */
import { settings } from '../../../environments/settings';
import { picturesOf } from '../../../environments/pictures';
import type { GlobalRecord } from '../model';
import { brand } from '../shared/brand';
import { theme } from '../shared/theme';

const { url, salt, alphabet } = settings.webCheckIn;
/**
 * An address that isn't absolute makes `new URL` throw here, while the module loads. The host
 * includes any port other than the default.
 */
const { host } = new URL(url);

const picture = picturesOf('morvayne');

/**
 * Keys written after the spread win over those from `brand`.
 */
export const global: GlobalRecord = {
  ...brand('morvayne'),
  globalStyling: theme({ primary: '#14506e', secondary: '#b23f54' }),
  availableTranslations: ['en', 'gr', 'ru', 'de'],
  hasMultiLanguageSystem: true,
  hasLandingPage: true,
  showLandingResultPageHeader: true,
  landingPageHeaderImage: picture('logos', 'logo-white.svg'),
  authGuardRedirectPath: '/log-in',
  useListPage: true,
  useNewFinalView: true,
  defaultFeedback: [1080],
  customHeader: true,
  backButtonImage: picture('icon', 'back.svg'),
  backButtonImg: picture('icon', 'back.svg'),
  restrictedUrls: ['guestportal.example.com', host, 'spa.example.com', 'survey.example.com'],
  advertUrls: {
    replace: [
      {
        urlContains: host,
        replaceKey: '{#globalResId#}',
        withUserInfoKey: 'bookingNoOrigin',
        encodingSettings: { salt, minLenght: 0, alphabet },
      },
    ],
  },
};
