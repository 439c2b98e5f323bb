import { afterEveryRender, inject, Injector, Service } from '@angular/core';

/** When the side menu or a dialog has closed. What had the focus before may be gone by then. */
const CLOSINGS = ['ionDidClose', 'ionActionSheetDidDismiss', 'ionAlertDidDismiss', 'ionModalDidDismiss', 'ionPopoverDidDismiss'];

/** Of a control inside an Ionic component, the component. */
const hostOf = (control: HTMLElement): Node => {
  const root = control.getRootNode();
  return root instanceof ShadowRoot ? root.host : control;
};

/**
 * Announces each change of screen: names the document after the screen, and moves the focus to its heading or, on the way back, to the
 * control that the guest left it by. Ionic's own focus manager would take that control out of the tab order.
 */
@Service()
export class ScreenFocus {
  private readonly injector = inject(Injector);

  /** The page that was entered last. */
  private page?: HTMLElement;
  /** What had the focus last, outside the side menu and the dialogs. */
  private control?: HTMLElement;
  /** The section around it, such as a wizard's step, which stays when its content changes. */
  private section?: HTMLElement | null;
  /** The control by which each page was left. */
  private readonly controls = new WeakMap<EventTarget, HTMLElement>();
  private hasMoved = false;

  /** The document's title is the screen's heading, followed by the property's name. */
  start(propertyName: () => string): void {
    const update = () => this.update(propertyName());
    document.addEventListener('focusin', (event) => {
      const target = event.target as HTMLElement;
      if (target.closest('#main, ion-menu')?.id !== 'main') return;
      this.control = event.composedPath()[0] as HTMLElement;
      this.section = target.closest<HTMLElement>('section[tabindex]');
    });
    // Ionic's events of a page don't bubble.
    document.addEventListener('ionViewWillLeave', ({ target }) => this.leave(target as HTMLElement), true);
    document.addEventListener(
      'ionViewDidEnter',
      ({ target }) => {
        this.enter(target as HTMLElement);
        update();
      },
      true,
    );
    for (const closing of CLOSINGS) document.addEventListener(closing, () => setTimeout(() => this.recover()));
    // A heading may come with the screen's data, and changes with the language.
    afterEveryRender(update, { injector: this.injector });
  }

  private leave(page: HTMLElement): void {
    this.hasMoved = true;
    if (this.control && page.contains(hostOf(this.control))) this.controls.set(page, this.control);
  }

  private enter(page: HTMLElement): void {
    if (page.parentElement?.localName !== 'ion-router-outlet') return;
    this.page = page;
    // The browser itself announces the first screen, and a page may have focused one of its fields.
    if (!this.hasMoved || page.contains(document.activeElement)) return;
    this.control = this.controls.get(page);
    this.section = undefined;
    this.focus();
  }

  /** Finds a new place for a focus that got lost, as a submit button's does while it is disabled. */
  recover(): void {
    if (document.activeElement === document.body) this.focus();
  }

  private focus(): void {
    // Ionic hides what lies under a dialog or the side menu.
    if (!this.page || this.page.closest('[aria-hidden="true"]')) return;
    // A text field would open a phone's keyboard.
    const control = this.control?.matches(':read-write') ? undefined : this.control;
    for (const element of [control, this.section, ...this.headings(), this.page]) {
      if (!element) continue;
      if (element !== control) element.tabIndex = -1;
      element.focus({ preventScroll: true });
      if (element.matches(':focus')) return;
    }
  }

  private update(name: string): void {
    const heading = this.headings()[0]?.textContent.trim().replace(/\s+/g, ' ');
    const title = heading && heading !== name ? `${heading} – ${name}` : name;
    if (document.title !== title) document.title = title;
    // The page itself has the focus until its heading has loaded. A control may go with the part of the page that it has changed.
    const isGone = this.control?.isConnected === false && document.activeElement === document.body;
    if (isGone || (this.page && document.activeElement === this.page)) this.focus();
  }

  /** The page's own heading names the screen. Only where it has none, the title in its toolbar is the heading. */
  private headings(): HTMLElement[] {
    const withText = (selector: string) =>
      [...(this.page?.querySelectorAll<HTMLElement>(selector) ?? [])].filter(
        (heading) => heading.textContent.trim() && heading.getClientRects().length,
      );
    const own = withText('h1');
    const titles = withText('app-page-header ion-title span');
    for (const title of titles) {
      title.role = own.length ? null : 'heading';
      title.ariaLevel = own.length ? null : '1';
    }
    return [...own, ...titles];
  }
}
