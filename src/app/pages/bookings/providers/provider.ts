import type { Observable } from 'rxjs';
import type { BookingCategory } from '../../../configurations/model';
import type { StorageKey } from '../../../constants/local-storage';
import type { DinnerReservationsService } from '../../../services/api/dinner-reservations.service';
import type { UserService } from '../../../services/api/user.service';
import type { injectTexts } from '../../../services/utils/language/texts';
import type { Card, Status, StatusKind } from '../card/card';

/** What the providers know a guest by. A key that the guest lacks is empty. */
export interface GuestKeys {
  readonly customerId: string;
  readonly bookingNoOrigin: string;
  /** Undefined until the profile has arrived. */
  readonly email?: string;
}

/** The API clients, and the value of the provider's key. */
export interface Call {
  readonly users: UserService;
  readonly tables: DinnerReservationsService;
  readonly key: string;
}

/** The alert after a provider has answered. Without a message it shows the general one. */
export interface Notice {
  readonly header: string;
  readonly message?: string;
  /** Where OK leads. */
  readonly route?: string;
}

/** Where the providers put their text for the guest. */
export type CancelReply = { readonly message?: string; readonly ErrorDescription?: string } | null;

export type Translate = ReturnType<typeof injectTexts>;

/** A system that holds bookings: `R` is one of its records, `E` what one card shows. */
export interface Provider<R extends object = object, E extends object = R> {
  readonly route: string;
  /** Translation keys: of the hub's row and of the list's title, which defaults to it. */
  readonly label?: string;
  readonly title?: string;
  /** Translation keys of the empty list's two lines. */
  readonly empty?: readonly [string, string];
  /** Whether the list offers the set's custom header. */
  readonly customHeader?: boolean;

  readonly isOn: boolean | undefined;
  /** A guest who lacks this key isn't asked for. */
  readonly key?: keyof GuestKeys;
  /** Emits whatever the reply holds in the place of the list. Anything but a list counts as a failure. */
  fetch(call: Call, from: 'hub' | 'list'): Observable<readonly R[] | null | undefined>;
  /** Whether the provider leaves the list out where it holds nothing, so that such a reply is none. */
  readonly leavesEmptyListOut?: boolean;

  /** How the hub passes its list on: in the navigation's state, or in session storage. Without one the hub doesn't fetch. */
  readonly handOver?: 'state' | StorageKey;
  /** The matrix parameter that carries the key. */
  readonly keyParameter?: string;
  /** The category of `myBookingsVisibleCategories` that forces the hub's row. */
  readonly category?: BookingCategory;
  /** The hub shows the row for an empty list too. */
  readonly rowWhenEmpty?: boolean;

  /** The entries to list, in their order. */
  entries(records: readonly R[]): readonly E[];
  card(entry: E, text: Translate): Card;
  readonly cancel?: {
    /** Translation key of the button; "Common.Cancel" by default. */
    readonly label?: string;
    readonly icon?: string;
    /** Translation keys of a question to ask first. */
    readonly question?: Readonly<Record<'message' | 'reject' | 'accept', string>>;
    /** In place of the failed request's own message. */
    readonly failure?: string;
    isAllowed(entry: E): boolean;
    send(call: Call, entry: E): Observable<unknown>;
    /** Whether a reply refuses, where the provider has a mark of its own. */
    readonly isRefused?: (reply: unknown) => boolean;
    /** Any other reply gets the alert; the list fetched afterwards shows what the provider did. */
    notice?(reply: CancelReply, entry: E): Notice;
  };
}

/** Returns the function that gives a provider's status its style, and its translation if the provider has a group of texts. */
export const statuses =
  (kinds: Readonly<Record<string, StatusKind>>, keyOf?: (name: string) => string) =>
  (name: string, text: Translate): Status => ({
    kind: Object.hasOwn(kinds, name) ? kinds[name] : undefined,
    text: keyOf && name ? text(keyOf(name), name) : name,
  });

/** The statuses of the restaurant and time-slot booking scripts. */
export const scriptStatus = statuses({ cancelled: 'cancelled', pending: 'unread', confirmed: 'accepted' });

/** Sorts by date, latest first. Equal dates keep their order, and unreadable ones go last. */
export const latestFirst = <T>(records: readonly T[], dateOf: (record: T) => Date | null): T[] => {
  const time = (record: T) => dateOf(record)?.getTime() || 0;
  return records.toSorted((a, b) => time(b) - time(a));
};

/** Rewrites an ISO 8601 date-time as "dd/MM/yyyy HH:mm" without shifting it; empty for any other text. */
export const clockText = (iso: string): string => {
  const [, year, month, day, time = '00:00'] = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d:\d\d))?/.exec(iso) ?? [];
  return year ? `${day}/${month}/${year} ${time}` : '';
};
