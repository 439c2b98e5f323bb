import type { BackButtonEvent } from '@ionic/core';

const OPEN_DIALOGS = ':is(ion-action-sheet, ion-alert, ion-modal, ion-popover):not(.overlay-hidden)';

/** That of Ionic's own handler, which takes no press while a dialog that must be answered, or a toast, is on top. */
const PRIORITY = 100;

/**
 * Ionic hides the pages from screen readers until the last dialog that traps the focus closes. One that is still on its way out mustn't
 * count: after two that close at once, the pages would stay hidden.
 */
const releaseFocus = (): void => {
  const trapFocus = (focusTrap: boolean) => (event: Event) => void Object.assign(event.target as HTMLElement, { focusTrap });
  for (const kind of ['ActionSheet', 'Alert', 'Modal', 'Popover']) {
    document.addEventListener(`ion${kind}WillDismiss`, trapFocus(false));
    // A date picker opens its wheels again.
    document.addEventListener(`ion${kind}DidDismiss`, trapFocus(true));
  }
};

/** The phone's back button closes the dialog on top, never the page below. One that must be answered takes it for its "Cancel", if any. */
const takeBackButton = (): void =>
  document.addEventListener('ionBackButton', (event) => {
    const dialog = [...document.querySelectorAll<HTMLIonAlertElement>(OPEN_DIALOGS)].at(-1);
    if (!dialog) return;
    (event as BackButtonEvent).detail.register(PRIORITY, () => {
      if (dialog.backdropDismiss) void dialog.dismiss(undefined, 'backdrop');
      else dialog.querySelector<HTMLElement>('.alert-button-role-cancel')?.click();
    });
  });

/** So that Enter ticks nothing in a list with several choices, Ionic takes it from every button, "OK" included. */
const giveEnterToButtons = (): void =>
  document.addEventListener(
    'keydown',
    (event) => {
      const isButton = event.key === 'Enter' && (event.target as Element).closest('.alert-button');
      if (isButton && document.querySelector('.alert-checkbox')) event.stopPropagation();
    },
    { capture: true },
  );

/** Does for all dialogs what Ionic leaves out. */
export const completeDialogs = (): void => {
  releaseFocus();
  takeBackButton();
  giveEnterToButtons();
};
