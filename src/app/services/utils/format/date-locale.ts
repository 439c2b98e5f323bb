import type { Locale } from 'date-fns';
import { bg, de, el, enUS, fr, kk, ru } from 'date-fns/locale';
import type { AppLanguage } from '../../../configurations/model';
import { appLanguage } from '../language/language';

const LOCALES: Readonly<Record<AppLanguage, Locale>> = { bg, de, en: enUS, fr, gr: el, kk, ru };

/** The date-fns locale of the guest's language; pass it to `dateText` for names of days or months. */
export const dateLocale = (language = appLanguage()): Locale => LOCALES[language];
