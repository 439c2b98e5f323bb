/** A country list stands before the number in a phone field, hence the order. */
const CONTROLS = ['[role="checkbox"]', 'input:not([type="hidden"]), select, textarea', 'button'];

/** The element of a form field that takes the focus. Ionic draws it inside the field, sometimes in a shadow root. */
export const controlOf = (field: Element | null): HTMLElement | null => {
  if (!field || field.matches('[role="checkbox"]')) return field as HTMLElement | null;
  const roots = [field, ...[field, ...field.querySelectorAll('*')].flatMap(({ shadowRoot }) => shadowRoot ?? [])];
  const controls = CONTROLS.flatMap((selector) => roots.map((root) => root.querySelector<HTMLElement>(selector)));
  return controls.find((control) => !!control) ?? null;
};

/** What a control is called on the screen. */
export const labelOf = (control: HTMLElement | null): string => {
  const root = control?.getRootNode();
  // The name of a select's button ends with the choice.
  const slotted = root instanceof ShadowRoot ? root.host.querySelector('[slot="label"]')?.textContent : undefined;
  const label = control instanceof HTMLInputElement || control instanceof HTMLTextAreaElement ? control.labels?.[0] : undefined;
  const text = slotted || control?.ariaLabel || (label ?? control?.querySelector('.label') ?? control)?.textContent;
  return (text ?? '').replace('*', '').trim();
};
