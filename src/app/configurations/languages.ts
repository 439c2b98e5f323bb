interface Language {
  /** The key of the text that names it. */
  readonly name: keyof typeof import('../../i18n/en.json');
  /** What the back end calls it. */
  readonly backEndCode: string;
  /** The standard tag, for `lang` attributes and `Intl`. A device set to it starts the app in this language. */
  readonly tag: string;
  /** Tags with a region that do the same. */
  readonly regionalTags: readonly string[];
  /** The country that the booking engine is told for it, if any. */
  readonly country: string | undefined;
  /** What a failed request tells the guest. It stands here, since a language file may not have loaded. */
  readonly error: string;
  /** The same for the look-up of a reservation at check-in. */
  readonly reservationNotFound: string;
}

/** Every language of the app, by the code that the app, its files and its configurations use; in the side menu's order. */
const table = {
  en: {
    name: 'English',
    backEndCode: 'en_us',
    tag: 'en',
    regionalTags: [],
    country: 'GB',
    error: 'An error occurred',
    reservationNotFound: 'Reservation not found!',
  },
  ru: {
    name: 'Russian',
    backEndCode: 'ru-ru',
    tag: 'ru',
    regionalTags: ['ru-RU'],
    country: 'RU',
    error: 'Произошла ошибка',
    reservationNotFound: 'Бронирование не найдено!',
  },
  kk: {
    name: 'Kazakh',
    backEndCode: 'kk-KZ',
    tag: 'kk',
    regionalTags: [],
    country: undefined,
    error: 'Қате орын алды',
    reservationNotFound: 'Брондау табылмады!',
  },
  bg: {
    name: 'Bulgarian',
    backEndCode: 'bg-bg',
    tag: 'bg',
    regionalTags: ['bg-BG'],
    country: 'BG',
    error: 'Възникна грешка',
    reservationNotFound: 'Резервацията не е намерена!',
  },
  de: {
    name: 'German',
    backEndCode: 'de-de',
    tag: 'de',
    regionalTags: [],
    country: 'DE',
    error: 'Ein Fehler ist aufgetreten',
    reservationNotFound: 'Buchung nicht gefunden!',
  },
  gr: {
    name: 'Greek',
    backEndCode: 'el_gr',
    tag: 'el',
    regionalTags: ['el-GR'],
    country: 'GR',
    error: 'Παρουσιάστηκε σφάλμα',
    reservationNotFound: 'Η κράτηση δεν βρέθηκε!',
  },
  fr: {
    name: 'French',
    backEndCode: 'FR',
    tag: 'fr',
    regionalTags: [],
    country: undefined,
    error: 'Une erreur est survenue',
    reservationNotFound: 'Réservation introuvable\u00a0!',
  },
} satisfies Readonly<Record<string, Language>>;

export type AppLanguage = keyof typeof table;

export const languages: Readonly<Record<AppLanguage, Language>> = table;
