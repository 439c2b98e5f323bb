/** A country of the back end's dictionary. */
export interface Country {
  readonly name: string;
  /** Two letters */
  readonly code: string;
  readonly alpha_3_code?: string;
  readonly nationality?: string;
}
