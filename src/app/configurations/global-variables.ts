import { type AppLanguage, languages } from './languages';
import type { ByLanguage } from './model';

const each = (member: 'backEndCode' | 'error' | 'reservationNotFound') =>
  Object.fromEntries(Object.entries(languages).map(([language, row]) => [language, row[member]])) as Readonly<Record<AppLanguage, string>>;

/** Only Bulgarian alerts with the back end's answer have a header. */
const alertHeaderMap: ByLanguage<string> = { en: '', bg: 'информация' };

/** The back end's code of each app language, and the few texts that must stand before any language file does. */
export const globalVariables = {
  languageMap: each('backEndCode'),
  alertHeaderMap,
  globalErrorMap: each('error'),
  fciError: each('reservationNotFound'),
};
