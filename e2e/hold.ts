import { expect, type Page } from '@playwright/test';

/** Holds back the requests whose URL contains a path, until the returned function is called. */
export const hold = async (page: Page, path: string): Promise<() => void> => {
  let release = (): void => undefined;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    ({ href }) => href.includes(path),
    (route) => released.then(() => route.continue()),
  );
  // On a busy machine, an open page still sends requests past the route for a moment.
  if (page.url() !== 'about:blank') {
    await page.route('/?held', (route) => route.fulfill({ status: 204 }));
    await expect.poll(() => page.evaluate(async () => (await fetch('/?held')).status)).toBe(204);
  }
  return release;
};
