/** The form of most replies of the guest API. */
export interface ResultEnvelope<T = object> {
  readonly result: ResultOutcome & T;
}

export interface ResultOutcome {
  /** "1" success, "0" failure, "2" e-mail already registered, "3" waiting for verification. */
  readonly nor?: string;
  /** What to tell the guest. */
  readonly msg?: string;
  /** "0": the back end holds no login of this guest any more. */
  readonly isLoggedIn?: string;
}
