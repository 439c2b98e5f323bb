import { arrivals } from '../routing/browser-steps';

const LISTS = '.select-popover, .select-alert';

/**
 * Closes the list of an `ion-select` with its page, which takes the choices away. A short list is a popover, which also gets the role and
 * the name that Ionic leaves out; a long one is an alert.
 */
export const prepareChoicePopovers = (): void => {
  arrivals.subscribe(() => void document.querySelector<HTMLIonPopoverElement>(LISTS)?.dismiss());
  for (const kind of ['Popover', 'Alert']) {
    document.addEventListener(`ion${kind}WillPresent`, ({ target }) => {
      const list = target as HTMLIonPopoverElement | HTMLIonAlertElement;
      // Other alerts, and the popover with the wheels for the time of day, belong to no select.
      if (!list.matches(LISTS)) return;
      const select = document.querySelector('ion-select.select-expanded');
      if (kind === 'Popover') {
        list.role = 'dialog';
        list.ariaLabel = select?.shadowRoot?.querySelector('button')?.ariaLabel ?? null;
        // The list holds a radio group in place of list items.
        list.querySelector('ion-list')?.setAttribute('role', 'presentation');
      }
      const close = () => void list.dismiss();
      select?.closest('.ion-page')?.addEventListener('ionViewDidLeave', close, { once: true });
      // The page may have left just before.
      list.addEventListener(`ion${kind}DidPresent`, () => select?.getClientRects().length || close(), { once: true });
    });
  }
};
