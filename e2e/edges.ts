import type { Page } from '@playwright/test';

/** The heights of a phone's clock and home indicator. */
const EDGES = { top: 59, bottom: 34 };

/** Gives the browser the clock and the home indicator of a phone. */
export const addPhoneEdges = async (page: Page): Promise<void> => {
  const devTools = await page.context().newCDPSession(page);
  const insets = { ...EDGES, topMax: EDGES.top, bottomMax: EDGES.bottom };
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
};

/** What the clock covers at the start of the page, and the home indicator at its end, and which buttons and logos lie over each other. */
export const coveredThings = (page: Page): Promise<string[]> =>
  page.locator('#main').evaluate(async (main, edges) => {
    const logo = 'img[src*="/logos/"][src$=".svg"]';
    const controls = `button, ion-button, ion-fab-button, ion-item, ${logo}`;
    const all = `${controls}, h1, h2, h3, p, ion-title`;
    const scrollTo = async (end: boolean) => {
      for (const content of main.querySelectorAll('ion-content')) {
        const scroller = await content.getScrollElement();
        scroller.scrollTop = end ? scroller.scrollHeight : 0;
      }
    };
    const shown = (selector: string) =>
      [...main.querySelectorAll<HTMLElement>(selector)]
        .filter((element) => !element.matches('.app-on-focus, .app-unseen') && element.checkVisibility({ visibilityProperty: true }))
        .map((element) => {
          // Of a text, its lines.
          const lines = new Range();
          lines.selectNodeContents(element);
          const { left, top, right, bottom } = (element.matches(controls) ? element : lines).getBoundingClientRect();
          const frame = element.closest('ion-content')?.getBoundingClientRect();
          return {
            name: element.ariaLabel ?? (element.textContent.trim() || element.getAttribute('src') || element.localName),
            floats: element.matches(`${logo}, ion-header *, app-flow-buttons *`),
            left,
            right,
            top: Math.max(top, frame?.top ?? 0),
            bottom: Math.min(bottom, frame?.bottom ?? innerHeight),
          };
        })
        .filter(({ left, top, right, bottom }) => left < right && top < bottom && left < innerWidth && right > 0);

    await scrollTo(false);
    const found = shown(controls);
    const overlaps = found.flatMap((a, i) =>
      found
        .slice(i + 1)
        .filter((b) => (a.floats || b.floats) && a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom)
        .map((b) => `${a.name} and ${b.name} over each other`),
    );
    const underClock = shown(all).filter(({ top }) => top < edges.top);
    await scrollTo(true);
    // Lines of text end at fractions of a pixel.
    const underIndicator = shown(all).filter(({ bottom }) => bottom > innerHeight - edges.bottom + 1);
    return [
      ...(found.length ? [] : ['nothing to see yet']),
      ...underClock.map(({ name }) => `${name} under the clock`),
      ...underIndicator.map(({ name }) => `${name} under the home indicator`),
      ...overlaps,
    ];
  }, EDGES);
