/*
 * Orders bikes and extras as a guest would, and compares what the cart shows with what the back
 * end receives. Tests prepare the back end's answers before they open the app, then fill the cart
 * through lists and detail screens. Several take the awkward path on purpose: a refused order is
 * sent again, taps come twice or too early, and pages are opened without their item. Orders are
 * compared as JSON text, so the sequence of keys and the type of each value count too.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible, pageHasSlidIn } from './axe.ts';
import { doubleTap } from './finger.ts';
import { still } from './food-steps.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { answerAlert, bodiesOf, button, REFUSED } from './submitting.ts';

const HOME = '/tabs/home';
const BIKES = `${HOME}/bike-shop-list`;

const cart = (page: Page) => page.locator('app-shop-cart');
const checkOut = (page: Page) => press(page, button(page, 'Order now'));

/**
 * The lists are compared entry by entry and in order, so a line too many fails as well. The badge
 * counts units, not lines: units of 1 and 2 make "3".
 */
const expectCart = async (page: Page, badge: string, units: string[], amounts: string[]) => {
  await expect(cart(page).locator('.app-badge')).toHaveText(badge);
  await expect(cart(page).locator('output')).toHaveText(units);
  await expect(cart(page).locator('.amount span')).toHaveText(amounts);
};

const openExtras = async (page: Page) => {
  // The menu is closed and so merely attached. Opening it before it is enabled would have no
  // effect.
  await expect(page.locator('ion-menu.menu-enabled')).toBeAttached();
  await button(page, 'Menu').click();
  await page.locator('ion-menu').getByRole('button', { name: 'Extras for your stay' }).click();
};

test('bikes are liked, chosen with their options and ordered to a room', async ({ logIn, open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  await logIn();
  // Half a minute before the new year. The order below has to bear "2032-01-01 00:00", so the time
  // is not simply cut off to 23:59, and the change carries through to the year.
  await page.clock.setFixedTime('2031-12-31T23:59:30');
  // Both answers are given once: the first request for the shop fails, so that "Try again" has
  // something to mend, and the first order is refused while the second goes through.
  await backEnd.answer({ path: 'ShoppingCart', status: 500, times: 1 });
  await backEnd.answer({ path: 'mobile/order', body: REFUSED.result, times: 1 });
  await open(BIKES, 'LusandroResidences');
  await press(page, button(page, 'Try again'));
  await press(page, button(page, 'Cart'));
  await answerAlert(page, 'Your cart is empty.');
  await press(page, button(page, 'Add Child’s bike to the cart'));
  await answerAlert(page, 'Item has been added', 'Continue');
  await press(page, button(page, 'Add City bike to the cart'));
  await answerAlert(page, 'Item has been added', 'Continue');
  await expectAccessible(page);

  // Unlike the two bikes before, this one has required options, so the button leads to its details
  // instead of adding it at once.
  await press(page, button(page, 'Add E-bike to the cart'));
  await expect(page.locator('app-bike-shop-list')).toBeHidden();
  await press(page, button(page, 'Like E-bike'));
  await press(page, button(page, 'Add to cart'));
  await answerAlert(page, 'Please make a choice for every required option!');
  for (const name of ['Basket', 'Large', 'Helmet']) await press(page, page.getByRole('checkbox', { name }), 'Space');
  await expectAccessible(page);
  await press(page, button(page, 'Add to cart'));
  // The single Child’s bike drops to 0 and its line goes. One City bike and two E-bikes remain,
  // which gives the badge 3.
  await press(page, button(page, 'Fewer Child’s bike'));
  await press(page, button(page, 'More E-bike'));
  await expectCart(page, '3', ['1', '2'], ['70.25 €']);

  // A blank is no room number, so the order stays barred.
  await page.getByLabel('Room Number').fill(' ');
  await expect(button(page, 'Order now')).toBeDisabled();
  await page.getByLabel('Room Number').fill('214');
  await expectAccessible(page);
  await checkOut(page);
  await answerAlert(page, 'Not today');
  // Nothing is entered again between the two attempts: a refusal has to leave cart and room number
  // as they were. Only the accepted order empties the cart.
  await checkOut(page);
  await expect(page.getByRole('alertdialog')).toContainText('waiting at the gate');
  await expect(cart(page).locator('.app-badge, app-cart-line')).toHaveCount(0);
  const chosen = [
    { id: 2, name: 'Take along', values: ['Basket', 'Helmet'] },
    { id: 1, name: 'Frame size', values: ['Large'] },
  ];
  const products = [
    { id: '1', qty: '1', ShoppingCartchar: [] },
    { id: '2', qty: '2', ShoppingCartchar: chosen },
  ];
  // The quantities and product ids are strings while the ids of the options are numbers, and the
  // comparison of texts holds them to that.
  const order = JSON.stringify({ datetime: '2032-01-01 00:00', products, roomNumber: '214' });
  expect(await bodiesOf(backEnd, 'order')).toEqual([order, order]);

  await page.goBack();
  // Each step back is awaited before the next. The like was given on the details and has to show
  // on the list as well.
  await expect(cart(page)).toHaveCount(0);
  await page.goBack();
  await expect(page.locator('app-bike-shop-details')).toHaveCount(0);
  await expect(button(page, 'Like E-bike')).toHaveAttribute('aria-pressed', 'true');
});

test('what is entered in a cart lasts as long as its lines, and a double tap removes one of them', async ({ logIn, open, page }) => {
  await logIn();
  await open(BIKES, 'LusandroResidences');
  const add = async (bike: string) => {
    await press(page, button(page, `Add ${bike} to the cart`));
    await answerAlert(page, 'Item has been added', 'Cart');
    await pageHasSlidIn(page);
  };
  // Locators look their element up at each use, so these two still fit after the cart was closed
  // and opened again.
  const [note, room] = [cart(page).getByLabel('Comments'), cart(page).getByLabel('Room Number')];
  const expectEntered = async (comments: string, roomNumber: string) => {
    await expect(note).toHaveValue(comments);
    await expect(room).toHaveValue(roomNumber);
  };
  await add('City bike');
  await note.fill('For Ben');
  await room.fill('214');
  await button(cart(page), 'Back').click();
  await add('Child’s bike');
  await expectEntered('For Ben', '214');

  // The first tap removes the only City bike, and the line of the Child’s bike may move up under
  // the finger. The second tap must not take that one away too.
  await doubleTap(button(page, 'Fewer City bike'));
  await expect(cart(page).locator('app-cart-line')).toHaveText([/Child’s bike/]);
  await expectEntered('For Ben', '214');
  // From 1 to 3, which also shows that the double tap before took nothing from this line. The
  // three clicks below then bring it to 0.
  await button(page, 'More Child’s bike').dblclick();
  await expect(cart(page).locator('output')).toHaveText('3');
  await button(page, 'Fewer Child’s bike').click({ clickCount: 3 });
  await button(cart(page), 'Go back').click();
  // The cart had become empty, so the comment and the room number went with its last line.
  await add('City bike');
  await expectEntered('', '');
});

test('extras are ordered with their comments and the fee, and join the requests', async ({ logIn, open, page, backEnd }) => {
  const path = 'dreamservice/v2/receive.json';
  await logIn();
  await backEnd.answer({ path, body: REFUSED, times: 1 });
  await open(HOME);
  await openExtras(page);
  // The and() narrows the match to the buttons of the category group, as other buttons may bear
  // the same name.
  await button(page, 'Celebrations').and(page.locator('app-scroll-dreams-category-group button')).click();
  await press(page, button(page, 'Add Garden flowers to the cart'));
  await answerAlert(page, 'in your cart', 'Continue');
  await expectAccessible(page);

  await press(page, button(page, 'A handwritten card'));
  await expect(page.locator('app-dream-item-details .total')).toHaveText('Price 0.00 €');
  await expectAccessible(page);
  await press(page, button(page, 'Choose quantity'));
  await expect(page.locator('app-dream-item-details')).toBeHidden();
  // This brings the quantity to 0, which the cart turns down with a question. "More" then makes it
  // 1.
  await press(page, button(page, 'Fewer A handwritten card'));
  await press(page, button(page, 'Add to cart'));
  await answerAlert(page, 'how many');
  await press(page, button(page, 'More A handwritten card'));
  await type(page, page.getByRole('textbox'), 'For Ben');
  await expectAccessible(page);
  await press(page, button(page, 'Add to cart'));
  await press(page, button(page, 'More Garden flowers'));
  // Two Garden flowers at 24.50 make 49.00, the card costs nothing, and with the fee of 3.00 the
  // total is 52.00.
  await expectCart(page, '3', ['2', '1'], ['49.00 €', '3.00 €', '52.00 €']);

  await type(page, cart(page).getByRole('textbox'), 'At six');
  await checkOut(page);
  await answerAlert(page, 'Not today');
  await checkOut(page);
  await answerAlert(page, 'take care of everything');
  await expect(page).toHaveURL(/tailor-made/);
  const order = [
    { id: 12, name: 'Garden flowers', quantity: 2, price: '24.50' },
    { id: 14, name: 'A handwritten card', quantity: 1, price: '0.00', comments: 'For Ben' },
  ];
  // The refused and the accepted order are alike. The flowers have no comments key at all, rather
  // than an empty one.
  expect(await bodiesOf(backEnd, path)).toEqual([1, 2].map(() => JSON.stringify({ order, text: 'At six' })));
  await page.goto('/bookings/zelmar-reservations');
  // One card, although the order was sent twice: the refused attempt leaves no request behind.
  await expect(page.locator('app-booking-card').filter({ hasText: '2 × Garden flowers' })).toHaveCount(1);
});

test('impatient taps on “Add to cart” add one, and order nothing', async ({ logIn, open, page, backEnd }) => {
  await logIn();
  await open(HOME);
  await openExtras(page);
  await button(page, 'Celebrations').and(page.locator('app-scroll-dreams-category-group button')).click();
  await button(page, 'Garden flowers').click();
  // On each of these screens the main button lies in the same place.
  for (const [screen, next] of [
    ['app-dream-item-details', 'app-dream-sub-item-details'],
    ['app-dream-sub-item-details', 'app-shop-cart'],
  ] as const) {
    const main = page.locator(`${screen} ion-footer ion-button`);
    await expect(main).toBeVisible();
    const release = await hold(page, 'page-');
    await main.click();
    // The place is measured while the button is still there. The taps then go to these coordinates
    // and hit whatever lies there, as a finger would, whereas a click on the locator would wait
    // for the button.
    const { x, y, width, height } = (await main.boundingBox())!;
    const tap = () => page.mouse.click(x + width / 2, y + height / 2);
    for (let i = 0; i < 3; i++) await tap();
    release();
    while (!(await page.locator(next).isVisible())) await tap();
    await pageHasSlidIn(page);
    // This tap falls on the main button of the new screen and still has to count as one of the
    // impatient ones. Otherwise it would put the flowers in the cart before the next round, or
    // send the order.
    await tap();
    await page.unrouteAll();
  }
  await expectCart(page, '1', ['1'], ['24.50 €', '3.00 €', '27.50 €']);
  // That nothing was sent can be told only after a late request has had its time, so this wait
  // comes before the look at the bodies.
  await still(page);
  expect(await bodiesOf(backEnd, 'dreamservice/v2/receive.json')).toEqual([]);
});

test('an order of bikes doesn’t end on the list of extras that the guest has visited before', async ({ logIn, open, page }) => {
  await logIn();
  await open(HOME);
  await openExtras(page);
  // The list has to have appeared before the guest leaves it, or it would not count as visited.
  await expect(button(page, 'Celebrations').and(page.locator('app-scroll-dreams-category-group button'))).toBeVisible();
  await button(page, 'Back').click();
  await button(page, /^At your service/).click();
  await page.locator('app-list-page').getByRole('button', { name: 'Bike hire' }).click();
  // The second click of the pair must add nothing: the cart shows 1 below.
  await button(page, 'Add City bike to the cart').dblclick();
  await answerAlert(page, 'Item has been added', 'Cart');
  await expect(cart(page).locator('output')).toHaveText('1');
  await checkOut(page);
  await answerAlert(page, 'waiting at the gate');
  await expect(page).toHaveURL(HOME);
});

test('a guest without a stay gets no bikes, and a page without its item says so', async ({ logIn, open, page }) => {
  await logIn('user', 'Theo');
  await open(BIKES);
  await expect(page.getByRole('alertdialog')).toContainText('This service is for guests who are staying with us!');
  // Loading an address anew drops what an earlier screen might have handed over, so these pages
  // have nothing to show.
  for (const address of ['bike-shop-details', 'dreams;caption=Gone', 'dream-item-details;data=1', 'dream-sub-item-details;id=1']) {
    await page.goto(`${HOME}/${address}`);
    await expect(page.getByText('We can’t find this item')).toBeVisible();
  }
  // The entry before this one in the history is another page without its item, yet the button has
  // to lead home.
  await button(page, 'Go back').click();
  await expect(page).toHaveURL(HOME);
});
