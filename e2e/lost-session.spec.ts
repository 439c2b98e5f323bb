import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { button, card, confirm } from './booking-steps.ts';
import { go, still } from './food-steps.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';
import { bodiesOf } from './submitting.ts';

const HOME = '/tabs/home';
const OF_ADA = /Lemon pie|City bike|Garden flowers|quokka/i;

const logIn = async (page: Page, who = ada) => {
  if (page.url().includes('/sign-in')) await go(page, 'Log in');
  await fill(page, who);
  await submitLogIn(page);
};

/** All that the pages hold, covered ones and fields included. */
const shown = (page: Page) =>
  page.evaluate(() =>
    [document.body.textContent, ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value)].join(
      '\n',
    ),
  );

const openMenu = (page: Page) => page.locator('ion-menu').evaluate((menu: HTMLIonMenuElement) => void menu.open(false));

const expectSignIn = async (page: Page) => {
  await expect(page).toHaveURL(/^[^?]*-in\?path=/);
  await expect.poll(() => shown(page)).not.toMatch(OF_ADA);
};

/** Ends the session, which the next request finds out, and logs the guest in again, who meets the same screen. */
const pause = async (page: Page, request: (page: Page) => Promise<unknown> = openMenu) => {
  const url = page.url();
  await page.request.get('/backend/calverinresort/mobile/logout');
  await request(page);
  await expectSignIn(page);
  await logIn(page);
  await expect(page).toHaveURL(url);
  await still(page);
};

/** Opens a URL in the running app. */
const visit = async (page: Page, url: string) => {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, url);
  await still(page);
};

const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

test('a food order goes on where the session has ended, at every step', async ({ open, page, backEnd }) => {
  test.slow();
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, `${HOME}/select-day-and-time`);
  for (const step of ['Show the menus', 'All day', 'Salads', 'Lemon pie']) {
    await pause(page);
    await go(page, step);
  }
  await field(page, 'A note for the kitchen').fill('Quokka');
  await go(page, 'More Lemon pie');
  await pause(page);
  await go(page, 'Add to cart');
  await confirm(page, 'Added to your cart.', 'Go to cart');
  await field(page, 'A note for your order').fill('Quokka knocks');
  await pause(page);
  await expect(card(page, 'Quokka').getByRole('status')).toHaveText('2');

  await pause(page, async () => {
    await go(page, 'Order now');
    await confirm(page, 'to the kitchen?', 'Send');
    await confirm(page, 'session');
  });
  await go(page, 'Order now');
  await confirm(page, 'to the kitchen?', 'Send');
  await confirm(page, 'The kitchen has your order');
  const sent = await bodiesOf(backEnd, 'roomservice/v4/receive.json');
  expect(sent.map((body) => /"comments":"Quokka knocks".*"quantity":2/.test(body))).toEqual([true, true]);
});

test('both shops and typed messages wait for the same guest, until a log-out', async ({ open, page }) => {
  test.slow();
  await open('/log-in');
  await logIn(page);
  await expect(page).toHaveURL(HOME);
  await visit(page, `${HOME}/bike-shop-list`);
  await go(page, 'Add City bike');
  await confirm(page, 'Item has been added', 'Continue');
  await go(page, 'E-bike');
  await page.getByRole('checkbox', { name: 'Large' }).click();
  await pause(page);
  await expect(page.getByRole('checkbox', { name: 'Large' })).toBeChecked();
  await go(page, 'Add to cart');
  await field(page, 'Comments').fill('Quokka');
  await pause(page);
  await expect(page.locator('app-cart-line')).toHaveText([/City bike/, /E-bike.*Large/]);
  await expect(field(page, 'Comments')).toHaveValue('Quokka');

  await visit(page, HOME);
  await openMenu(page);
  await page.locator('ion-menu').getByRole('button', { name: 'Extras for your stay' }).click();
  await go(page, 'Celebrations', 'Garden flowers', 'Choose quantity', 'More Garden flowers');
  await field(page, 'Comments').fill('Quokka red');
  await pause(page);
  await go(page, 'Add to cart');
  await pause(page);
  await expect(page.locator('app-cart-line')).toHaveText([/Garden flowers.*2.*Quokka red/]);

  await visit(page, '/chat');
  const draft = page.locator('app-chat textarea');
  await draft.fill('Quokka draft');
  // Its next poll finds it out.
  await pause(page, () => Promise.resolve());
  await expect(draft).toHaveValue('Quokka draft');

  await visit(page, '/new-message');
  const message = page.locator('app-new-message textarea');
  await message.fill('Quokka calling');
  await pause(page, async () => {
    await go(page, 'Send');
    await confirm(page, 'session');
  });
  await expect(message).toHaveValue('Quokka calling');

  await visit(page, HOME);
  await openMenu(page);
  await page.locator('app-profile-info').getByRole('button').click();
  await button(page, 'Log out').click();
  await expect(page).toHaveURL(HOME);
  await visit(page, '/new-message');
  await logIn(page);
  await expect(message).toHaveValue('');
  for (const url of ['/chat', `${HOME}/cart`, `${HOME}/dreams-cart`]) {
    await visit(page, url);
    expect(await shown(page)).not.toMatch(OF_ADA);
  }
});

test('where everything needs a login, the cart waits for the guest to return to the property', async ({ open, page }) => {
  await open('/', 'Nurbain');
  const enter = async () => {
    await go(page, 'Nurbain Beach', 'Log in');
    await fill(page, ada);
    await submitLogIn(page);
    await expect(page).toHaveURL(HOME);
    await visit(page, `${HOME}/select-day-and-time`);
    await go(page, 'Show the menus');
  };
  await enter();
  await go(page, 'All day', 'Salads', 'Lemon pie', 'Add to cart');
  await confirm(page, 'Added to your cart.', 'Order more');
  await page.request.get('/backend/nurbain/mobile/logout');
  await openMenu(page);
  await confirm(page, 'session');
  await expect(page).toHaveURL('/landing');
  await enter();
  await go(page, 'Cart, 1');
  await expect(card(page, 'Lemon pie')).toBeVisible();
});
