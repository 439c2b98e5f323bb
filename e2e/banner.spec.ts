import { expect, test } from './app.ts';

test('the banner of the bar leads to the boats', async ({ open, page }) => {
  await open('/tabs/home/facility-final?id=104&linkNode=10');
  await page.getByRole('button', { name: 'Find out more' }).click();
  await expect(page).toHaveURL(/scroll-view-holder;data=42/);
  await expect(page.getByRole('button', { name: 'Find out more' })).toBeHidden();
});

test('the tip of the day comes once, and the back end hears what the guest did with it', async ({ open, page, backEnd }) => {
  const tip = { id: 7, path: '/bucket/calverinresort/gallery/bay-morning.jpg', showTitle: true, title: 'Swim before breakfast' };
  await backEnd.answer({
    path: 'tipperday/',
    body: { result: { ...tip, bookinglinks: [{ name: 'See excursions', link_type: 1, link: 42 }] } },
  });
  await open('/tabs/home');
  await page.getByRole('button', { name: /^Spa/ }).waitFor();
  await expect(page.getByRole('heading', { name: 'Swim before breakfast' })).toBeVisible();
  await page.getByRole('button', { name: 'See excursions' }).click();
  await expect(page).toHaveURL(/scroll-view-holder;data=42/);
  await expect.poll(() => backEnd.requests('/7/response.json/open')).toHaveLength(1);

  await open('/tabs/home');
  await expect(page.getByRole('button', { name: /^Spa/ })).toBeVisible();
  expect(await backEnd.requests('tipperday/')).toHaveLength(1);
});

test('a dialog closes itself, not the one that has opened on top of it', async ({ open, page, backEnd }) => {
  const item = (title: string) => ({ result: { id: 7, path: '/bucket/calverinresort/gallery/bay.jpg', showTitle: true, title } });
  await backEnd.answer({ path: 'tipperday/', body: item('The tip') });
  await backEnd.answer({ path: 'offerperday/', body: item('The offer'), delay: 1000 });
  await open('/tabs/home');
  await expect(page.getByText('The offer')).toBeVisible();
  await page.locator('app-tip-of-the-day .close').dispatchEvent('click');
  await expect(page.getByText('The tip')).toBeHidden();
  await expect(page.getByText('The offer')).toBeVisible();
});
