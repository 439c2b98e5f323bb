import type { Locator, Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { draw } from './finger.ts';
import { press, tabTo } from './keyboard.ts';
import { bodiesOf, button } from './submitting.ts';

/** The two ways in which a guest works a control. */
interface Hand {
  readonly use: (page: Page, control: Locator) => Promise<void>;
  /** Turns a wheel to one of its numbers. */
  readonly turn: (page: Page, wheel: Locator, number: string) => Promise<void>;
  /** Closes a popover that has no button. */
  readonly leave: (page: Page) => Promise<void>;
}

const middle = async (element: Locator) => {
  const { x, y, width, height } = (await element.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

const HANDS: Readonly<Record<string, Hand>> = {
  tap: {
    use: (_page, control) => control.tap(),
    turn: async (page, wheel, number) => {
      await draw(page, await middle(wheel.getByText(number, { exact: true })), await middle(wheel));
    },
    leave: (page) => page.touchscreen.tap(5, 5),
  },
  keyboard: {
    use: (page, control) => press(page, control),
    turn: async (page, wheel, number) => {
      await tabTo(page, wheel);
      await page.keyboard.type(number);
    },
    leave: (page) => page.keyboard.press('Escape'),
  },
};

test.use({ hasTouch: true });
test.beforeEach(({ logIn }) => logIn());

for (const [means, { use, turn, leave }] of Object.entries(HANDS)) {
  test(`a time that is set on the wheels by ${means} arrives`, async ({ open, page, backEnd }) => {
    await page.clock.setFixedTime('2031-03-05T09:30:00');
    await open('/tabs/home/wake-up');
    await use(page, button(page, 'Day and time'));
    const time = page.locator('ion-datetime').getByRole('button', { name: /^\d\d:\d\d$/ });
    await expect(time).toHaveText('09:30');
    await use(page, time);
    const wheels = page.getByRole('dialog', { name: 'Time', exact: true });
    await expectAccessible(page);
    const wheel = wheels.locator('ion-picker-column');
    await turn(page, wheel.first(), '11');
    await expect(time).toHaveText('11:30');
    await turn(page, wheel.last(), '32');
    await expect(time).toHaveText('11:32');
    await leave(page);
    await expect(wheels).toHaveCount(0);
    await use(page, button(page, 'OK'));
    await expect(page.locator('ion-modal')).toHaveCount(0);
    await use(page, button(page, 'Send'));
    await expect(page.getByRole('alertdialog')).toContainText('Sleep well');
    expect(await bodiesOf(backEnd, 'wakeup/v2/receive.json')).toEqual([expect.stringContaining('"date":"2031-03-05 11:32"')]);
  });
}
