/** Style names that give a status its colour. */
export type StatusKind = 'done' | 'accepted' | 'cancelled' | 'deleted' | 'new' | 'unread';

export interface Status {
  readonly text: string;
  readonly kind?: StatusKind;
}

/** What a card shows of a booking. Its texts are translated. */
export interface Card {
  readonly title: string;
  readonly subtitle?: string;
  readonly time?: string;
  /** A status as a pill beside the title. */
  readonly badge?: Status;
  /** A status as a line with a dot; the label defaults to "Status". */
  readonly status?: Status & { readonly label?: string };
  readonly rows?: readonly (readonly [label: string, value: string])[];
  /** With `icon`, the label is for screen readers only. */
  readonly cancel?: { readonly label: string; readonly icon?: string; readonly run: () => void };
}
