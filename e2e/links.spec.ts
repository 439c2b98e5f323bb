import type { Page } from '@playwright/test';
import { choose, expect, test } from './app.ts';
import { onPhone } from './phone.ts';

const NOWHERE = 999_999;

test.describe('a property id that leads nowhere', () => {
  const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }));

  for (const [answer, reply] of Object.entries({ 'is refused': { status: 404 }, 'brings no page tree': { body: {} } })) {
    test(`and ${answer} changes nothing when a link names it`, async ({ open, page, backEnd, logIn, expectedErrors }) => {
      expectedErrors.push(/404/);
      const tell = await onPhone(page);
      await backEnd.answer({ path: `extract/${NOWHERE}/`, ...reply });
      await logIn();
      await open();
      const dining = page.getByRole('button', { name: /^Eat & drink/ });
      await expect(dining).toBeVisible();
      await expect.poll(async () => Object.keys(await stored(page))).toEqual(expect.arrayContaining(['profileInfo', 'nodeLinks']));
      const before = await stored(page);

      await tell('appUrlOpen', { url: `stayvane://open/${NOWHERE}/ABC` });
      await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
      expect(await stored(page)).toEqual(before);
      await expect(page).toHaveURL('/tabs/home');
      await page.reload();
      await expect(dining).toBeVisible();
      expect(await backEnd.requests('mobile/logout')).toEqual([]);
    });

    for (const [property, first] of [
      ['CalverinResort', /^Eat & drink/],
      ['Derwyn', 'Derwyn Cliffs'],
    ] as const) {
      test(`and ${answer} is forgotten where ${property} has stored it`, async ({ open, page, backEnd, expectedErrors }) => {
        expectedErrors.push(/404/);
        await backEnd.answer({ path: `extract/${NOWHERE}/`, ...reply });
        await choose(page, NOWHERE);
        await open('/', property);
        await expect(page.getByRole('button', { name: first })).toBeVisible();
        expect(Object.values(await stored(page))).not.toContain(String(NOWHERE));
      });
    }
  }
});
