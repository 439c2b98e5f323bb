/** What `<app-load-state>` needs of a resource. Every `rxResource` is one. */
export interface Loadable {
  value(): unknown;
  hasValue(): boolean;
  isLoading(): boolean;
  /** The failure of the last request, if the back end may give a reason for it. */
  error?(): unknown;
  reload(): unknown;
}

/** A `Loadable` for a value held elsewhere, such as in a service. Null and undefined count as no value. */
export const loadable = (source: Omit<Loadable, 'hasValue'>): Loadable => ({
  ...source,
  hasValue: () => source.value() !== undefined && source.value() !== null,
});
