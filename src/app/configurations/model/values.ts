import type { AppLanguage } from '../languages';

export type { AppLanguage };

/** Values by property id, by page-tree node id and by app language. */
export type ByProperty<T> = Readonly<Record<string, T>>;
export type ByNode<T> = Readonly<Record<string, T>>;
export type ByLanguage<T> = Readonly<Partial<Record<AppLanguage, T>>>;

/** Values by the zero-based index of a tile, group, column or button. */
export type ByIndex<T> = Readonly<Record<string, T>>;

/** CSS properties, custom ones included, of one element. */
export type StyleMap = Readonly<Record<string, string>>;

/** One row of a details list. The label is not translated. */
export interface DetailsField {
  readonly label: string;
  readonly code: string;
  /** The second value of a "dual" row, shown after a space. */
  readonly codeTwo?: string;
  readonly type: 'normal' | 'dual' | 'date' | 'boolean';
  readonly dateView?: string;
}

/** A filter bar that keeps its selection in the query parameter `key`. */
export interface BarMenu<Code extends string = string> {
  readonly key: string;
  readonly data: readonly { readonly label: string; readonly code: Code; readonly firstSelected?: boolean }[];
}
