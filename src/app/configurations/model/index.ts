/** Values by property id, by page-tree node id and by app language. */
export type ByProperty<T> = Readonly<Record<string, T>>;
export type ByNode<T> = Readonly<Record<string, T>>;
export type AppLanguage = 'en' | 'gr' | 'bg' | 'ru' | 'de' | 'kk' | 'fr';
export type ByLanguage<T> = Readonly<Partial<Record<AppLanguage, T>>>;

export interface GlobalRecord {
  readonly loaderPath?: string;
  readonly loaderWidth?: string;
  readonly firstLoaderPath?: string;
  readonly firstLoaderWidth?: string;
  readonly firstLoaderClass?: string;
  readonly startPageCssClass?: string;
  readonly globalStyling?: Readonly<Record<string, string>>;
  readonly globalStylingPerHotel?: ByProperty<Readonly<Record<string, string>>>;
  readonly customHeader?: boolean;
  readonly backButtonImage?: string;
  readonly homeButtonImage?: string;
}

/** What one property, or one group of properties, makes of the app. */
export interface ConfigurationSet {
  readonly global: GlobalRecord;
}
