import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect } from './app.ts';

/** Waits for the page transition, during which the entering page is half transparent, with the previous one under it. */
export const pageHasSlidIn = async (page: Page): Promise<void> => {
  await page.waitForFunction(() =>
    [...document.querySelectorAll('ion-router-outlet')].every(
      (outlet) => outlet.querySelectorAll(':scope > .ion-page:not(.ion-page-hidden)').length < 2,
    ),
  );
};

/** What a screen reader adds to a control's name, read from the browser's accessibility tree. */
export const descriptionOf = async (page: Page, role: 'textbox' | 'button', name: string): Promise<unknown> => {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  return nodes.find((node) => node.role?.value === role && node.name?.value === name)?.description?.value;
};

/** Fails on any axe accessibility violation. The viewport rule is off: like a native app, this one disables zoom. */
export const expectAccessible = async (page: Page): Promise<void> => {
  await pageHasSlidIn(page);
  // Ionic fades the button under the mouse.
  await page.mouse.move(0, 0);
  const { violations } = await new AxeBuilder({ page }).disableRules(['meta-viewport']).analyze();
  expect(violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([]);
};
