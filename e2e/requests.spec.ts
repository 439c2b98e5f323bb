import type { Page, Route } from '@playwright/test';
import { addDays, lightFormat } from 'date-fns';
import type { PropertyName } from '../src/app/configurations';
import { type BackEnd, expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press, type } from './keyboard.ts';
import { onPhone } from './phone.ts';
import { answerAlert, bodiesOf, button, REFUSED } from './submitting.ts';
import { goTo, visit } from './visit.ts';

const HOME = '/tabs/home';
const REQUESTS = '/bookings/zelmar-reservations';
const tomorrow = addDays(new Date(), 1);
const TIME = `${lightFormat(tomorrow, 'yyyy-MM-dd')} 14:30`;
const lang = 'en_us';

const send = (page: Page) => press(page, button(page, 'Send'));
const comments = (page: Page) => page.getByRole('textbox', { name: 'Comments' });
const dateField = (page: Page) => page.locator('app-date-field button').last();

const pickTime = async (page: Page, time = TIME) => {
  await press(page, dateField(page));
  const picker = page.locator('ion-datetime');
  await expect(picker).toHaveClass(/datetime-ready/);
  const detail = { value: `${time.replace(' ', 'T')}:00` };
  await picker.evaluate((element, detail) => element.dispatchEvent(new CustomEvent('ionChange', { detail })), detail);
  await button(page.locator('app-datetime-modal'), 'OK').click();
  await expect(picker).toHaveCount(0);
};

const select = (page: Page, label: string) => page.locator('ion-select:not([inert])').getByRole('button', { name: label });

const choose = async (page: Page, label: string, option: string) => {
  await press(page, select(page, label));
  await page.getByRole('radio', { name: option }).click();
  await expect(page.locator('ion-popover')).toHaveCount(0);
};

const tick = async (page: Page, label: string, options: string[], ok = 'OK') => {
  await press(page, select(page, label));
  const dialog = page.getByRole('alertdialog');
  for (const name of options) await dialog.getByRole('checkbox', { name }).or(dialog.getByRole('radio', { name })).click();
  await button(dialog, ok).click();
  await expect(dialog).toHaveCount(0);
};

/** Compares as JSON text, so that the order of the members counts too. */
const expectSent = async (backEnd: BackEnd, path: string, ...bodies: object[]) =>
  expect((await bodiesOf(backEnd, path)).sort()).toEqual(bodies.map((body) => JSON.stringify(body)));

test.beforeEach(({ logIn }) => logIn());

test('each simple request names what is missing, is sent once, and joins the guest’s requests', async ({ open, page, backEnd }) => {
  const [from, to, text] = [TIME, TIME, 'Please knock'];
  // A form whose row holds a text requires comments.
  const forms = [
    ['Laundry', 'laundry/v3/receive', 'yy', { from, to, text: '', lang }],
    ['Luggage', 'pickmyluggage/v3/receive.json', 'yyyy', { from, to, text, lang }],
    ['Room cleaning', 'cleaning/v3/receive.json', 'yyyy', { from, to, text: '', lang }],
    ['Wake-up call', 'wakeup/v2/receive.json', 'yy', { date: TIME, text: '', lang }],
    ['Early check-out', 'earlycheckout/v3/receive.json', 'yyyy', { from, to, text }],
    ['Call me back', 'ContactMe/v3/receive.json', 'yy', { from, to, text, service: '' }],
  ] as const;
  await open(HOME);
  await button(page, /^At your service/).click();
  for (const [tile, path, year, body] of forms) {
    await page.locator('app-list-page, app-scroll-view-holder').getByRole('button', { name: tile }).click();
    await expect(page.locator('app-request ion-title')).toHaveText(tile);
    await button(page, 'Send').click();
    await answerAlert(page, body.text ? /time are missing, a short description/ : 'A day and a time are missing.');
    await pickTime(page);
    await expect(dateField(page)).toContainText(lightFormat(tomorrow, `dd/MM/${year} - 14:30`));
    await comments(page).fill(body.text);
    await button(page, 'Send').click();
    await answerAlert(page, /Thank you|Sleep well/);
    await expect(page.locator('app-request')).toHaveCount(0);
    await expectSent(backEnd, path, body);
  }
  await page.goto(REQUESTS);
  for (const [title] of forms) await expect(page.locator('app-booking-card').filter({ hasText: title }).first()).toBeVisible();
});

test('an open list follows what the guest sends', async ({ open, page }) => {
  const wakeUps = page.locator('app-booking-card').filter({ hasText: 'Wake-up call' });
  await open(REQUESTS);
  await expect(page.locator('app-booking-card').first()).toBeVisible();
  await expect(wakeUps).toHaveCount(0);
  await visit(page, `${HOME}/wake-up`);
  await pickTime(page);
  await send(page);
  await answerAlert(page, 'Sleep well');
  await expect(page).toHaveURL(REQUESTS);
  await expect(wakeUps).toHaveCount(1);
});

test('a request is for a time that has not passed, or for now, however long the guest writes', async ({ open, page, backEnd }) => {
  const at = (time: string) => page.clock.setFixedTime(`2031-03-05T${time}:30`);
  const text = 'Gently, please';
  await at('07:00');
  await open(`${HOME}/wake-up`);
  await pickTime(page, '2031-03-05 07:10');
  await at('07:11');
  await send(page);
  await answerAlert(page, 'That time has passed');
  await expect(dateField(page)).toContainText('07:10');
  await pickTime(page, '2031-03-05 07:11');
  await type(page, comments(page), text);
  await at('07:14');
  await expect(dateField(page)).toContainText('07:14');
  await send(page);
  await answerAlert(page, 'Sleep well');
  await expectSent(backEnd, 'wakeup/v2/receive.json', { date: '2031-03-05 07:14', text, lang });
});

test('a failed list and a failed or refused send can be tried again', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  const path = 'maintenance/v3/receive.json';
  await backEnd.answer({ path: 'maintenancetype', status: 500, times: 1 });
  await backEnd.answer({ path, status: 500, times: 1 });
  await backEnd.answer({ path, body: REFUSED, times: 1 });
  await open(`${HOME}/maintenance`);
  await press(page, button(page, 'Try again'));
  await choose(page, 'What is wrong?', 'Lights');
  await pickTime(page);
  await type(page, comments(page), 'The lamp flickers');
  await expectAccessible(page);
  for (const answer of ['Not today', 'may have gone through']) {
    await send(page);
    await answerAlert(page, answer);
  }
  await send(page);
  await expect(page.getByRole('alertdialog')).toContainText('A technician will come');
  await expect(comments(page)).toHaveCount(0);
  await expect(page.locator('textarea')).toHaveValue('');
  // No page lies under a form that was opened by its address.
  await answerAlert(page, 'A technician will come');
  await expect(page).toHaveURL(HOME);
  const body = { type: 2, from: TIME, to: TIME, text: 'The lamp flickers', lang };
  await expectSent(backEnd, path, body, body, body);
});

const transports: [PropertyName, string, string][] = [
  ['Veltrano', '2031-03-06 09:00', '0'],
  ['Nurbain', '2031-03-05 22:15', '1'],
];
for (const [property, executeAt, children] of transports) {
  test(`${property} presets a transport for the first offered moment after the lead time`, async ({ open, page, backEnd }) => {
    await page.clock.setFixedTime('2031-03-05T21:30:00');
    await page.addInitScript(() => ['hotelId', 'groupHotelId'].forEach((key) => localStorage.setItem(key, '1')));
    await open(`${HOME}/transport?caption=Transport`, property);
    await expect(page.locator('app-request ion-title')).toHaveText('Transport');
    await expect(dateField(page)).toContainText(executeAt.slice(-5));
    await send(page);
    await answerAlert(page, 'The kind of transport is missing, a destination is missing, the number of guests is missing.');
    await choose(page, 'Kind of transport', 'Taxi');
    await choose(page, 'Where to?', 'Airport');
    await press(page, button(page, 'More Adults'));
    await expect(button(page, 'More Children')).toHaveCount(Number(children));
    if (Number(children)) await button(page, 'More Children').click();
    await expectAccessible(page);
    await send(page);
    await expect(page.getByRole('alertdialog')).toContainText('Your driver');
    const body = { executeAt, type: 11, destination: 21, requestComment: null, people: '1', children, lang };
    await expectSent(backEnd, 'transportation/v2/receive', body);
  });
}

test('the time of a transport is preset for one request, and the next needs one of the guest’s own', async ({ open, page }) => {
  await page.clock.install();
  await open(`${HOME}/transport`);
  await choose(page, 'Kind of transport', 'Taxi');
  await choose(page, 'Where to?', 'Airport');
  await press(page, button(page, 'More Adults'));
  await send(page);
  await expect(page.getByRole('alertdialog')).toContainText('Your driver');
  // Closed without its OK, the answer leaves the guest on the form.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.clock.runFor('01:00');
  await send(page);
  await answerAlert(page, 'a day and a time are missing');
});

test('a late answer to a transport request leaves the next one’s numbers alone', async ({ open, page }) => {
  const openForm = () => goTo(page, '/tabs/home/transport');
  const release = await hold(page, 'transportation/v2/receive');
  await open(HOME);
  await expect(button(page, 'Menu')).toBeVisible();
  await openForm();
  await choose(page, 'Kind of transport', 'Taxi');
  await choose(page, 'Where to?', 'Airport');
  await press(page, button(page, 'More Adults'));
  await send(page);
  await page.goBack();
  await expect(page.locator('app-request')).toHaveCount(0);
  await openForm();
  await press(page, button(page, 'More Adults'));
  await page.keyboard.press('Enter');
  release();
  await expect(page.getByRole('alertdialog')).toContainText('Your driver');
  await expect(page.locator('app-request output').first()).toHaveText('2');
});

test('only the amenities that failed or were refused stay chosen', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  const path = 'amenity/v3/receive.json';
  const body = (type: number) => ({ type, from: TIME, to: TIME, text: null, lang });
  await open(`${HOME}/amenities`);
  await tick(page, 'What would you like?', ['Yoga mat', 'Bath towels']);
  await pickTime(page);
  await send(page);
  await answerAlert(page, /We have received your request for:\s*Bath towels\s*We couldn’t take your request for:\s*Yoga mat: out of stock/);
  await expect(select(page, 'What would you like?')).toHaveAccessibleName(/^What would you like\?, Yoga mat$/);

  await tick(page, 'What would you like?', ['Yoga mat', 'Bathrobe']);
  for (const answer of [{ status: 500 }, { body: { result: {} } }]) {
    await backEnd.answer({ path, times: 1, ...answer });
    await send(page);
    await answerAlert(page, 'may have gone through');
  }
  await send(page);
  await expect(page.getByRole('alertdialog')).toContainText('We will bring it');
  await expectSent(backEnd, path, body(31), body(34), body(34), body(34), body(36));
});

test('one tap for several amenities tells what was accepted, what was refused and why, and whose answer got lost', async ({
  open,
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/amenity\/v3/);
  await page.route('**/amenity/v3/receive.json', async (route) => {
    if (!route.request().postData()?.includes('"type":34')) return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await open(`${HOME}/amenities`);
  await tick(page, 'What would you like?', ['Bathrobe', 'Yoga mat', 'Bath towels']);
  await pickTime(page);
  await send(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText(/received your request for:\s*Bath towels\s*We/);
  await expect(alert).toContainText(/couldn’t take your request for:\s*Yoga mat: out of stock until tomorrow\s*We/);
  await expect(alert).toContainText(/may have gone through.*ask again for:\s*Bathrobe\s*(OK|My)/);
  await expectAccessible(page);
  await answerAlert(page, '', 'My bookings');
  await expect(page.locator('app-booking-card').filter({ hasText: 'Bathrobe' }).first()).toBeVisible();
  await page.goBack();
  await expect(select(page, 'What would you like?')).toHaveAccessibleName(/^What would you like\?, Bathrobe, Yoga mat$/);
});

test('a tray is fetched within half an hour, and a late answer leads nowhere', async ({ open, page, backEnd }) => {
  const path = 'ContactMe/v3/receive.json';
  const held: Route[] = [];
  await page.route(`**/${path}`, (route) => void held.push(route));
  await page.clock.setFixedTime('2031-03-05T23:45:00');
  await open(`${HOME}/offers`, 'Silvanu');
  await expect(page.locator('app-offers-list')).toBeVisible();
  await goTo(page, '/tabs/home/contact');
  await expect(page.getByText('we will collect your tray')).toBeVisible();
  await send(page);
  await expect.poll(() => held.length).toBe(1);
  await page.goBack();
  await expect(page.locator('app-request')).toBeHidden();
  await held[0]?.continue();
  await answerAlert(page, 'We will be with you');
  await expect(page).toHaveURL(/offers$/);
  await expectSent(backEnd, path, { from: '2031-03-05 23:45', to: '2031-03-06 00:15', text: '', service: '' });
});

test('feedback needs its required answers, survives a refusal, and ends at home', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  const path = 'answer/v3/receive.json';
  await backEnd.answer({ path: 'show.json/-1/en_us', status: 500, times: 1 });
  await backEnd.answer({ path, body: REFUSED, times: 1 });
  await open('/feedback');
  await expect(button(page, 'Send')).toBeDisabled();
  await press(page, button(page, 'Try again'));
  await press(page, page.getByRole('radio', { name: '1' }).first(), 'ArrowLeft');
  await tick(page, 'What brought you here?', ['Work'], 'Ok');
  await type(page, page.getByRole('textbox', { name: 'What could we do better?' }), 'More figs');
  await expectAccessible(page);
  await press(page, button(page, 'Food and drink'));
  await expect(button(page, 'Your stay')).toHaveAttribute('aria-expanded', 'false');
  await tick(page, 'Where did you eat?', ['Kumo', 'Thalassa'], 'Ok');
  await expect(button(page, 'Send')).toBeDisabled();
  await press(page, button(page, 'Next time 1 to answer'));
  await press(page, page.getByRole('switch').first(), 'Space');
  await page.keyboard.press('Space');
  await expectAccessible(page);

  await send(page);
  await answerAlert(page, 'Not today');
  await send(page);
  await expect(page).toHaveURL(HOME);
  await answerAlert(page, 'We read every answer');
  const body = { answers: [5, 3, 'More figs', '', [11, 13], false].map((answer, i) => ({ id: i + 1, answer })), lang };
  await expectSent(backEnd, path, body, body);
});

test('a web link and push messages open a questionnaire and a request’s chat', async ({ open, page, backEnd }) => {
  const tell = await onPhone(page);
  const tapMessage = (data: object) => tell('pushNotificationActionPerformed', { notification: { data } });
  await open('/page/4');
  await expect(button(page, /^Your stay/)).toBeVisible();
  expect(await backEnd.requests('show.json/7/en_us')).toHaveLength(1);
  await button(page, 'Back').click();
  await expect(button(page, /^At your service/)).toBeVisible();
  await expect(page.locator('app-feedback')).toHaveCount(0);

  await tapMessage({ b: '3', id: '8', title: 'One minute?' });
  await button(page.locator('ion-modal'), 'Close').click();
  await expect(button(page, /^Your stay/)).toBeVisible();
  expect(await backEnd.requests('show.json/8/en_us')).toHaveLength(1);

  await tapMessage({ b: '21', id: '9003', type: 'Towels (2) & soap' });
  await expect(page.locator('app-chat ion-title')).toHaveText('Towels (2) & soap');
  await expect(page.getByText('No messages yet')).toBeVisible();
  await tapMessage({ b: '21', id: '0' });
  await expect(page.getByRole('log')).toContainText('Welcome, Ada');
});

for (const [type, target] of [
  [7, 'app-bike-shop-list app-shop-tile'],
  [9, 'app-request app-date-field'],
] as const) {
  test(`a banner link of type ${type} opens its page`, async ({ open, page, backEnd }) => {
    const banner = { banner: '/bucket/calverinresort/gallery/boat.jpg', bannerlinks: [{ link_type: type }], showInRoot: true };
    await backEnd.answer({ path: 'inappbanner/1/en', body: [banner] });
    await open('/', 'CalverinResort', { property: { homeBanner: true } });
    await button(page, 'Find out more').click();
    await expect(page.locator(target).first()).toBeVisible();
  });
}

test('the check-in questionnaire is prefilled, and sends one answer for each field', async ({ open, page, backEnd }) => {
  const questions = [
    { id: 1, fastcheckintype: 1, typeof: 3, question: 'Name' },
    { id: 2, fastcheckintype: 6, typeof: 6, question: 'Passport', required: true },
    { id: 3, fastcheckintype: 7, typeof: 4, question: 'Born' },
    { id: 4, fastcheckintype: 8, typeof: 99, question: 'Unknown', required: true },
    { id: 5, fastcheckintype: 6, typeof: 3, question: 'Document' },
  ];
  await backEnd.answer({ path: 'fastcheckin/v2/show.json', body: { result: { General: { questions } } } });
  await open(`${HOME}/check-in`);
  await expect(page.getByLabel('NAME')).toHaveValue('Ada');
  await send(page);
  await answerAlert(page, 'Please fill in all marked fields.');
  await expectAccessible(page);
  await type(page, page.getByLabel('PASSPORT'), 'X12');
  await expect(page.getByLabel('DOCUMENT')).toHaveValue('X12');
  await pickTime(page);
  await send(page);
  await expect(page.getByRole('alertdialog')).toContainText('Your key will be waiting');
  const answers = [
    { id: 1, answer: 'Ada' },
    { id: 5, answer: 'X12' },
    { id: 3, answer: TIME.slice(0, 10) },
    { id: 4, answer: null },
  ];
  await expectSent(backEnd, 'answer/fastcheckin/v2/receive.json', { answers });
});
