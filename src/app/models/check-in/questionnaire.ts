import type { NumberOrText } from '../number-or-text';

export interface CheckInQuestion {
  readonly id: NumberOrText;
  readonly question: string;
  /** What the answer means, such as 5 for the e-mail address. */
  readonly fastcheckintype: number;
  /** The kind of field. */
  readonly typeof: number;
  readonly required?: boolean;
}

export interface CheckInAnswers {
  readonly answers: readonly { readonly id: NumberOrText; readonly answer: string | null }[];
}
