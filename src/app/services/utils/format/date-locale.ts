import type { Locale } from 'date-fns';
import { bg, de, el, enUS, fr, kk, ru } from 'date-fns/locale';
import type { AppLanguage } from '../../../configurations/model';
import { appLanguage } from '../language/language';

/** The date-fns locale of the guest's language; pass it to `dateText` for names of days or months. */
export const dateLocale = (language = appLanguage()): Locale => {
  // Spelled out, so that the bundler can drop each locale by itself.
  const locales: Readonly<Record<AppLanguage, Locale>> = {
    en: enUS,
    bg: LEFT_OUT.bg ? enUS : bg,
    de: LEFT_OUT.de ? enUS : de,
    fr: LEFT_OUT.fr ? enUS : fr,
    gr: LEFT_OUT.gr ? enUS : el,
    kk: LEFT_OUT.kk ? enUS : kk,
    ru: LEFT_OUT.ru ? enUS : ru,
  };
  return locales[language];
};
