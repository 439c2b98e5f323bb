import { globalVariables } from '../../../configurations/global-variables';
import { type AppLanguage, languages } from '../../../configurations/languages';
import type { ByLanguage } from '../../../configurations/model';
import { LocalStorage } from '../../../constants/local-storage';

const isAppLanguage = (language: string | null): language is AppLanguage => !!language && Object.hasOwn(languages, language);

/** The app's current language: the stored one, or English. */
export const appLanguage = (): AppLanguage => {
  const stored = localStorage.getItem(LocalStorage.language);
  return isAppLanguage(stored) ? stored : 'en';
};

/** The back end's code for a language, by default the current one. */
export const languageCode = (language = appLanguage()): string => globalVariables.languageMap[language];

/** The standard tag of the current language, for `lang` attributes: "gr" is none. */
export const languageTag = (): string => languages[appLanguage()].tag;

/** The locale for `Intl`. Some browsers accept Kazakh but have no names in it, and call December "M12"; they get English. */
export const intlLocale = (): string => {
  const hasNames = !/\d/.test(new Date().toLocaleString(languageTag(), { month: 'long' }));
  return hasNames && appLanguage() !== 'en' ? languageTag() : 'en-GB';
};

/** The text in the app's language, or the English one. */
export const textByLanguage = (texts: ByLanguage<string>): string => texts[appLanguage()] ?? texts.en ?? '';
