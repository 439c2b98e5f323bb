import type { Page } from '@playwright/test';

/** Holds back the requests whose URL contains a path, until the returned function is called. */
export const hold = async (page: Page, path: string): Promise<() => void> => {
  let release = (): void => undefined;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(
    ({ href }) => href.includes(path),
    (route) => released.then(() => route.continue()),
  );
  return release;
};
