/** Gives the popover of an `ion-select` the role and the name that Ionic leaves out, and closes it with its page, which takes the choices away. */
export const prepareChoicePopovers = (): void =>
  document.addEventListener('ionPopoverWillPresent', ({ target }) => {
    const popover = target as HTMLIonPopoverElement;
    // The wheels for the time of day lie in a popover of their own, which belongs to no select.
    if (!popover.matches('.select-popover')) return;
    const select = document.querySelector('ion-select.select-expanded');
    popover.role = 'dialog';
    popover.ariaLabel = select?.shadowRoot?.querySelector('button')?.ariaLabel ?? null;
    // The list holds a radio group in place of list items.
    popover.querySelector('ion-list')?.setAttribute('role', 'presentation');
    const close = () => void popover.dismiss();
    select?.closest('.ion-page')?.addEventListener('ionViewDidLeave', close, { once: true });
    // The page may have left just before.
    popover.addEventListener('ionPopoverDidPresent', () => select?.getClientRects().length || close(), { once: true });
  });
