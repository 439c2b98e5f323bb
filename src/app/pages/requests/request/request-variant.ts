import type { AbstractControl } from '@angular/forms';
import type { Observable } from 'rxjs';
import type { RequestChoice } from '../../../models/guest-request';
import type { ResultEnvelope, ResultOf } from '../../../models/result-envelope';
import type { Created } from '../../../services/utils/forms/created';
import type { PersonType } from '../../../services/utils/forms/increase-decrease.service';
import type { SubmitOptions } from '../../../services/utils/forms/sender.service';

/** The values of a request form. Those of fields that the form lacks are absent. */
export interface RequestValues {
  /** A local ISO string. */
  readonly date?: string;
  readonly comments?: string;
  /** The choice of each list by its field's name: a `RequestChoice`, or several. */
  readonly [list: string]: unknown;
}

export interface ListField {
  readonly kind: 'list';
  readonly name: string;
  readonly label: string;
  /** The text that tells a guest who has chosen nothing what is missing. */
  readonly missing: string;
  readonly multiple?: boolean;
  /** `group` is the route's parameter. */
  readonly load: (group?: string) => Observable<ResultOf<readonly RequestChoice[]> | null>;
}

export interface DateField {
  readonly kind: 'date';
  readonly label: string;
  readonly format: string;
  readonly presentation?: 'date' | 'date-time';
  /** How many years ahead the picker reaches. */
  readonly years: number;
  readonly hourValues?: number[];
  /** After a send, the picker opens at the current time instead of the last pick. */
  readonly forgets?: boolean;
  /** The value until the guest picks one. It may read signals. */
  readonly preset?: () => string;
}

type FieldKind =
  | ListField
  | DateField
  | { readonly kind: 'comments'; readonly required?: boolean; readonly subtitle?: string }
  | { readonly kind: 'people'; readonly label: string; readonly type: PersonType; readonly count: () => number }
  /** Shown only where the property's translations have the text. */
  | { readonly kind: 'note'; readonly text: string };

/** `icon` stands at the start of the field's row. */
export type Field = FieldKind & { readonly icon?: string };

/** One request form. Its texts are translation keys, but for `answerHeader`. */
export interface RequestVariant {
  readonly title: string;
  /** What becomes of the opener's caption; by default it replaces the title as it stands. */
  readonly caption?: 'translated' | 'ignored';
  readonly screenName: string;
  readonly standardHeader?: boolean;
  readonly picture?: string;
  readonly fields: readonly Field[];
  readonly send: (entries: RequestValues, form: AbstractControl) => Observable<ResultEnvelope>;
  /** Shows a failure of `send`, in place of the usual alert. */
  readonly failed?: SubmitOptions<ResultEnvelope>['failed'];
  /** "request" by default. */
  readonly creates?: Created;
  readonly answerHeader?: string;
  /** The page goes back as soon as the request is accepted, and not on the answer's OK. */
  readonly leavesAtOnce?: boolean;
}
