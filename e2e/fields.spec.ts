import type { Locator, Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { choose, expect, test } from './app.ts';
import { bodies } from './booking-steps.ts';
import { draw } from './finger.ts';
import { press, tabTo } from './keyboard.ts';
import { button } from './submitting.ts';

/** One of the two ways in which a guest works the shared fields. */
interface Hand {
  /** Presses a button, ticks a box, or opens a list. */
  readonly use: (control: Locator) => Promise<void>;
  /** Chooses one of several options, of which the first has the keyboard's focus. */
  readonly pick: (options: Locator, name: string) => Promise<void>;
  /** Takes the country that a search has found. */
  readonly take: (country: Locator) => Promise<void>;
  /** Turns a wheel to one of its numbers. */
  readonly turn: (wheel: Locator, number: string) => Promise<void>;
  /** Leaves a popover that has no button. */
  readonly leave: () => Promise<void>;
  readonly sign: () => Promise<void>;
}

const middle = async (element: Locator) => {
  const { x, y, width, height } = (await element.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

const finger = (page: Page): Hand => ({
  use: (control) => control.tap(),
  pick: (options, name) => options.filter({ hasText: name }).tap(),
  take: (country) => country.tap(),
  turn: async (wheel, number) => draw(page, await middle(wheel.getByText(number, { exact: true })), await middle(wheel)),
  leave: () => page.touchscreen.tap(5, 5),
  sign: async () => {
    const { x, y } = await middle(page.locator('canvas'));
    await draw(page, { x, y }, { x: x + 80, y: y + 40 }, true);
  },
});

const keyboard = (page: Page): Hand => ({
  use: (control) => press(page, control, 'Space'),
  pick: async (options, name) => {
    await tabTo(page, options.first());
    const option = options.filter({ hasText: name });
    while (!(await option.evaluate((element) => element.matches(':focus, :focus-within')))) {
      await page.keyboard.press('ArrowDown');
      // The calendar moves the focus with the next frame.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await page.keyboard.press('Space');
  },
  take: async (country) => {
    // The list is only filtered once the guest has paused.
    await expect(country).toHaveClass(/iti__highlight/);
    await page.keyboard.press('Enter');
  },
  turn: async (wheel, number) => {
    await tabTo(page, wheel);
    await page.keyboard.type(number);
  },
  leave: () => page.keyboard.press('Escape'),
  sign: () => press(page, button(page, /^Sign as/), 'Space'),
});

/** Turns a wheel until it rests on the number: while the machine stalls, a wheel takes what it passes for the choice, and stops there. */
const turnTo = async ({ turn }: Hand, wheel: Locator, number: string, time: Locator, shown: string) => {
  const offset = async () => Math.round((await middle(wheel.getByText(number, { exact: true }))).y - (await middle(wheel)).y);
  await expect(async () => {
    await turn(wheel, number);
    await expect.poll(offset, { timeout: 3000 }).toBe(0);
    // The wheel reads its number a frame after it has moved.
    await wheel.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
    await expect(time).toHaveText(shown, { timeout: 1000 });
  }).toPass();
};

const PNG = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==', 'base64');

const day = (offset: number, pattern = 'yyyy-MM-dd') => format(addDays(new Date(), offset), pattern);
const select = (page: Page, name: string) => page.locator('ion-select').filter({ has: page.getByRole('button', { name }) });
const closed = (page: Page) => expect(page.locator('ion-popover:visible, ion-alert, app-datetime-modal')).toHaveCount(0);

test.use({ hasTouch: true });
test.beforeEach(({ logIn }) => logIn());

for (const [means, handOn] of Object.entries({ finger, keyboard })) {
  test.describe(`by ${means}`, () => {
    test('a time is set on its wheels', async ({ open, page, backEnd }) => {
      const hand = handOn(page);
      const { use, leave } = hand;
      await page.clock.setFixedTime('2031-03-05T09:30:00');
      await open('/tabs/home/wake-up');
      await use(button(page, 'Day and time'));
      const time = page.locator('ion-datetime').getByRole('button', { name: /^\d\d:\d\d$/ });
      await expect(time).toHaveText('09:30');
      await use(time);
      const wheels = page.getByRole('dialog', { name: 'Time', exact: true });
      const wheel = wheels.locator('ion-picker-column');
      await turnTo(hand, wheel.first(), '11', time, '11:30');
      await turnTo(hand, wheel.last(), '32', time, '11:32');
      await leave();
      await expect(wheels).toHaveCount(0);
      await use(button(page, 'OK'));
      await closed(page);
      await use(button(page, 'Send'));
      await expect(page.getByRole('alertdialog')).toContainText('Sleep well');
      expect(await bodies(backEnd, 'wakeup/v2/receive')).toEqual([expect.stringContaining('"date":"2031-03-05 11:32"')]);
    });

    test('a phone number, a hotel and a range of days are entered', async ({ open, page, backEnd }) => {
      const { use, pick, take } = handOn(page);
      await choose(page, 1);
      await open('/register-booking-main', 'Zandrel');
      for (const name of ['First Name', 'Last Name']) await page.getByRole('textbox', { name }).fill('Theo');
      await page.getByRole('textbox', { name: 'Email' }).fill('theo@lindqvist.example');
      await use(page.locator('.iti button'));
      await page.keyboard.type('Swed');
      await take(page.getByRole('option', { name: 'Sweden' }));
      await use(page.getByRole('textbox', { name: 'Phone Number' }));
      await page.keyboard.type('701740605');
      await use(button(page, 'CONNECT BOOKING'));

      await use(select(page, 'Hotel name'));
      await pick(page.getByRole('radio'), 'Zandrel Cove');
      await closed(page);
      for (const offset of [1, 3]) {
        const date = button(page, day(offset, 'EEEE d MMMM yyyy'));
        if (!(await date.count())) await use(button(page, 'Next month'));
        await use(date);
      }
      await use(button(page, 'SUBMIT'));
      const stay = `"phone":"+46701740605","hotelId":4,"checkIn":"${day(1)}","checkOut":"${day(3)}"`;
      await expect.poll(() => bodies(backEnd, 'connectbooking')).toEqual([expect.stringContaining(stay)]);
    });

    test('guests, a day and a time are picked for a table', async ({ open, page, backEnd }) => {
      const { use } = handOn(page);
      await open('/tabs/home/cuisine', 'Yavrel');
      await use(button(page, 'AVAILABLE OPTIONS'));
      const date = button(page, day(2, 'EEEE d MMMM yyyy'));
      for (let i = 0; i < 3; i++) await use(button(page, 'More guests'));
      await use(button(page, 'Fewer guests'));
      if (!(await date.count())) await use(button(page, 'Next month'));
      await use(date);
      await use(button(page, '19:30'));
      await use(button(page, 'FIND AVAILABLE TIMES'));
      await expect(page.locator('ion-modal')).toHaveCount(0);
      await use(button(page, /Thalassa/));
      await use(button(page, 'RESERVE'));
      await expect(page).toHaveURL(/confirmation$/);
      const [sent = ''] = await bodies(backEnd, 'didoraz/Reservations');
      expect(JSON.parse(sent)).toMatchObject({ adults: 2, reservationDateTime: `${day(2)}T19:30:00Z` });
    });

    test('stars, answers and a switch are chosen', async ({ open, page, backEnd }) => {
      const { use, pick } = handOn(page);
      await open('/feedback');
      await pick(page.locator('app-star-rating').first().locator('label'), '4');
      await use(select(page, 'What brought you here?'));
      await pick(page.getByRole('alertdialog').getByRole('radio'), 'Work');
      await use(button(page, 'Ok'));
      await closed(page);
      await use(button(page, 'Food and drink'));
      await use(select(page, 'Where did you eat?'));
      for (const name of ['Thalassa', 'Kumo']) await use(page.getByRole('checkbox', { name }));
      await use(button(page, 'Ok'));
      await closed(page);
      await use(button(page, /^Next time/));
      await use(page.getByRole('switch'));
      await use(button(page, 'Send'));
      await expect(page.getByRole('alertdialog')).toContainText('We read every answer');
      const answers = [4, 3, '', '', [11, 13], true].map((answer, i) => ({ id: i + 1, answer }));
      expect(await bodies(backEnd, 'answer/v3/receive')).toEqual([JSON.stringify({ answers, lang: 'en_us' })]);
    });

    test('a person’s country, document, date and photo are entered, and consents given', async ({ open, page, backEnd }) => {
      const { use, pick, sign } = handOn(page);
      await page.clock.setSystemTime('2031-06-15T12:00:00Z');
      await open('/fast-check-in', 'Veltrano');
      await use(button(page, /^By confirmation number/));
      await page.getByRole('textbox', { name: 'Confirmation number' }).fill('CR-21930');
      await page.getByRole('textbox', { name: 'Last name' }).fill('Lindqvist');
      await use(button(page, 'Find my booking'));
      const next = button(page, 'Next');
      await use(next);
      await use(button(page, /^Maja Lindqvist/));
      await page.getByRole('textbox', { name: 'E-mail address' }).fill('maja@lindqvist.example');
      await use(select(page, 'Nationality'));
      await pick(page.getByRole('radio'), 'Andorra');
      await use(button(page, 'OK'));
      await closed(page);
      await use(select(page, 'Travel document'));
      await pick(page.getByRole('radio'), 'Passport');
      await closed(page);
      await page.getByRole('textbox', { name: 'Document number' }).fill('P-1');
      await use(button(page, /^Valid until/));
      await pick(page.locator('ion-datetime').getByRole('button', { name: /Sunday (15|22) June/ }), '22');
      await use(button(page, 'OK'));
      await closed(page);
      const chooser = page.waitForEvent('filechooser');
      await use(button(page, 'Photograph the passport'));
      await (await chooser).setFiles({ name: 'passport.png', mimeType: 'image/png', buffer: PNG });
      await expect(button(page, 'Remove the photo')).toBeVisible();
      await use(button(page, 'Save'));
      await expect(page.locator('app-guest-form')).toHaveCount(0);
      await use(next);
      for (const name of [/privacy/, /terms/]) await use(page.getByRole('checkbox', { name }));
      await use(next);
      await sign();
      await use(button(page, 'Check in'));
      await expect(page.getByRole('alertdialog')).toContainText('You are checked in');
      const [sent = ''] = await bodies(backEnd, 'gcloudfastcheckin/api/submit');
      const documentInfo = { passNumber: 'P-1', passExpiration: '2031-06-22', passPhoto: expect.stringMatching(/^\/9j\//) };
      expect(JSON.parse(sent)).toMatchObject({
        customers: [{ firstName: 'Theo' }, { nationalityCode: 'AND', document: 'passport', documentInfo }],
        gdpr: { acceptPrivacyPolicy: true, acceptTermsAndConditions: true },
        signature: expect.stringMatching(/^iVBOR/),
      });
    });
  });
}

test('the list of a select marks a choice for the keyboard only', async ({ open, page }) => {
  const marked = () =>
    page.locator('ion-popover ion-item').evaluateAll((items) =>
      items.flatMap((item) => {
        const row = item.shadowRoot!.querySelector('[part=native]')!;
        const outlines = [row, item.querySelector('ion-radio')!].map((element) => getComputedStyle(element).outlineStyle);
        const tint = getComputedStyle(row, '::after').backgroundColor;
        return outlines.includes('solid') || tint !== 'rgba(0, 0, 0, 0)' ? [item.textContent.trim()] : [];
      }),
    );
  await open('/tabs/home/maintenance');
  await select(page, 'What is wrong?').tap();
  await expect(page.locator('ion-popover')).toBeFocused();
  expect(await marked()).toEqual([]);
  await page.keyboard.press('Tab');
  expect(await marked()).toEqual(['Air conditioning']);
});

test('in a list with several choices, Enter presses the buttons and ticks nothing', async ({ open, page }) => {
  await open('/feedback');
  await press(page, button(page, 'Food and drink'));
  const list = select(page, 'Where did you eat?');
  for (const [name, shown] of [
    ['Dismiss', 'Please choose'],
    ['Ok', 'Kumo'],
  ] as const) {
    await press(page, list);
    const choice = page.getByRole('checkbox', { name: 'Kumo' });
    await press(page, choice);
    await expect(choice).not.toBeChecked();
    await press(page, choice, 'Space');
    await press(page, button(page, name));
    await closed(page);
    await expect(list.locator('.select-text')).toHaveText(shown);
  }
});

test('the wheels for the time show which of them has the focus, and Escape leads back to the time', async ({ open, page }) => {
  await open('/tabs/home/wake-up');
  await press(page, button(page, 'Day and time'));
  const time = page.locator('ion-datetime').getByRole('button', { name: /^\d\d:\d\d$/ });
  await press(page, time);
  const wheels = page.getByRole('dialog', { name: 'Time', exact: true }).locator('ion-picker-column');
  const marked = () =>
    wheels.evaluateAll((columns) => columns.map((column) => getComputedStyle(column, '::after').borderStyle === 'solid'));
  await tabTo(page, wheels.first());
  expect(await marked()).toEqual([true, false]);
  await tabTo(page, wheels.last());
  expect(await marked()).toEqual([false, true]);
  await page.keyboard.press('Escape');
  await expect(time).toBeFocused();
});
