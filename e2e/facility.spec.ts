import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';

const FACILITY = '/tabs/home/facility-final';

/** Goes on inside the running app. */
const go = (page: Page, address: string) =>
  page.evaluate((to) => {
    history.pushState(null, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);

test('a restaurant shows what it is and what a guest can do there', async ({ open, page }) => {
  await open(`${FACILITY}?id=101&linkNode=10`);
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
  await expect(page.getByText('Seafood, Greek')).toBeVisible();
  for (const name of ['Contact', 'Ask the restaurant', 'Dinner', 'Wines', 'Wine list', 'Book now']) {
    await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  }
  await page.getByRole('button', { name: 'Contact', exact: true }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Call');
});

test('the address says where the facility is found', async ({ open, page, backEnd }) => {
  await backEnd.answer({
    path: '/nodelink/list.json',
    body: {
      result: [
        { node: 34, productType: 'facility', product: 501 },
        { node: 10, productType: 'facilitycategory', product: 1 },
      ],
    },
  });
  await open(FACILITY);
  for (const [query, name] of [
    ['id=3&linkNode=34', "Pirates' Cove kids' club"],
    ['id=0102&linkNode=10', 'The Olive Press'],
    ['id=221&linkNode=20', 'Hammam ritual'],
    ['id=103&restaurant=Kumo', 'Kumo'],
    ['id=31', 'Bay beach'],
  ]) {
    await go(page, `${FACILITY}?${query}`);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  await expect(page.getByRole('button', { name: 'Book now' })).toBeHidden();
});

test('a facility that can’t be had says so, and comes with the next try', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/503/);
  await backEnd.answer({ path: '/facilityinfo/', status: 503, times: 2 });
  await open(`${FACILITY}?id=101&linkNode=10`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('heading', { name: 'Thalassa' })).toBeVisible();
});
