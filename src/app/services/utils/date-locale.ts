import { registerLocaleData } from '@angular/common';
import bg from '@angular/common/locales/bg';
import de from '@angular/common/locales/de';
import el from '@angular/common/locales/el';
import fr from '@angular/common/locales/fr';
import kk from '@angular/common/locales/kk';
import ru from '@angular/common/locales/ru';
import type { AppLanguage } from '../../configurations/model';
import { appLanguage } from './language';

[bg, de, el, fr, kk, ru].forEach((data) => registerLocaleData(data));

/** Under its own code English is always there; Greek has another code here than in the app. */
const LOCALES: Readonly<Partial<Record<AppLanguage, string>>> = { en: 'en-US', gr: 'el' };

/** The locale in which dates are written for the guest; screens that show names of days or months pass it to the formatter. */
export const dateLocale = (language = appLanguage()): string => LOCALES[language] ?? language;
