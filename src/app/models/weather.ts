/** The weather at one hour, as the forecast service sends it. */
export interface ForecastEntry {
  /** "yyyy-MM-dd HH:mm:ss" */
  readonly dt_txt?: string;
  readonly main?: { readonly temp?: number };
  readonly weather?: readonly { readonly icon?: string; readonly description?: string }[];
  /** In metres per second. */
  readonly wind?: { readonly speed?: number };
}

export interface Forecast {
  readonly city?: { readonly name?: string };
  /** In time order. */
  readonly list?: readonly ForecastEntry[];
}
