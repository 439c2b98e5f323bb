import type { PageTreeDocument } from '../../models/page-tree';

/** Values by property id, by page-tree node id and by app language. */
export type ByProperty<T> = Readonly<Record<string, T>>;
export type ByNode<T> = Readonly<Record<string, T>>;
export type AppLanguage = 'en' | 'gr' | 'bg' | 'ru' | 'de' | 'kk' | 'fr';
export type ByLanguage<T> = Readonly<Partial<Record<AppLanguage, T>>>;

/** One page tree, or page trees by language, by property id, or by property id and then language. */
export type EmbeddedPageTrees = PageTreeDocument | { readonly [key: string]: EmbeddedPageTrees };

export interface GlobalRecord {
  readonly zelmalConfig?: EmbeddedPageTrees;
  readonly hasMultiLanguageSystem?: boolean;
  readonly hasLandingPage?: boolean;
  readonly setloginAsStartingPage?: boolean;
  /** The one property of the set, whatever id is stored. */
  readonly hotelId?: number;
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
