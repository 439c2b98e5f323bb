import type { Locale } from 'date-fns';
import { bg, de, el, enUS, fr, kk, ru } from 'date-fns/locale';
import type { AppLanguage } from '../../../configurations/model';
import { appLanguage } from '../language/language';

const LOCALES: Readonly<Record<AppLanguage, Locale>> = { bg, de, en: enUS, fr, gr: el, kk, ru };

/** How dates are written for the guest; screens that show names of days or months hand it to `dateText`. */
export const dateLocale = (language = appLanguage()): Locale => LOCALES[language];
