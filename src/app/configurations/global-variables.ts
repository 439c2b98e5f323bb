import type { AppLanguage, ByLanguage } from './model';

/** The back end's code of each app language, and the few texts that must stand before any language file does. */
export const globalVariables: {
  readonly languageMap: Readonly<Record<AppLanguage, string>>;
  readonly alertHeaderMap: ByLanguage<string>;
  readonly globalErrorMap: ByLanguage<string>;
  readonly fciError: ByLanguage<string>;
} = {
  languageMap: { en: 'en_us', ru: 'ru-ru', kk: 'kk-KZ', bg: 'bg-bg', gr: 'el_gr', de: 'de-de', fr: 'FR' },
  alertHeaderMap: { en: '', bg: 'информация' },
  globalErrorMap: {
    en: 'An error occurred',
    bg: 'Възникна грешка',
    de: 'Ein Fehler ist aufgetreten',
    fr: 'Une erreur est survenue',
    gr: 'Παρουσιάστηκε σφάλμα',
    kk: 'Қате орын алды',
    ru: 'Произошла ошибка',
  },
  fciError: {
    en: 'Reservation not found!',
    bg: 'Резервацията не е намерена!',
    de: 'Buchung nicht gefunden!',
    fr: 'Réservation introuvable\u00a0!',
    gr: 'Η κράτηση δεν βρέθηκε!',
    kk: 'Брондау табылмады!',
    ru: 'Бронирование не найдено!',
  },
};
