/*
 * Tests the chat and the thread list, including refused, failed, lost and late answers. Texts are
 * sent to REPLY or, for a new message, to a path of their own, and what the log shows is compared
 * with the threads that come from THREADS. Most tests rely on the local back end. The polling test
 * instead holds the requests for threads and runs on a faked clock, so it decides itself when and
 * in which order the answers arrive.
 */
import type { Page, Route } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { press, type } from './keyboard.ts';
import { answerAlert, bodiesOf, button, REFUSED } from './submitting.ts';

const THREADS = 'message/v4/my.json';
const REPLY = 'message/v3/reply.json';

const shown = (page: Page) => page.getByRole('log').locator('p');
const draft = (page: Page) => page.getByRole('textbox', { name: 'Your message' });
/**
 * thread(2, 4) gives one sender with the messages 2 and 4. The tags in the text are there on
 * purpose: the tests expect to read them literally, so a chat that rendered them as HTML would
 * fail.
 */
const thread = (...ids: number[]) => ({
  result: [{ SenderName: 'Hotel - Generic', messages: ids.map((id) => ({ id, message: `<b>${id}</b>`, incoming: true })) }],
});

test.beforeEach(({ logIn }) => logIn());

test('a request’s chat keeps a refused text, and reception answers while the guest types', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: REPLY, body: REFUSED, times: 1 });
  await open('/bookings/zelmar-reservations');
  await button(page.locator('app-booking-card').filter({ hasText: 'Extra towels' }), 'Contact us').click();
  await expect(page.locator('app-chat ion-title')).toHaveText('Extra towels');
  await expect(page.getByText('No messages yet')).toBeVisible();
  await type(page, draft(page), 'Two more');
  await press(page, button(page, 'Send'));
  await answerAlert(page, 'Not today');
  // Nothing is typed again before this, so the second request can carry the text only if the
  // refusal has left the draft in place.
  await press(page, button(page, 'Send'));
  await expect(draft(page)).toHaveValue('');
  await type(page, draft(page), 'Thank');
  await expect(shown(page)).toHaveText(['Two more', /We will see to it/]);
  // The typing goes to whatever has the focus. It completes the draft only if the messages that
  // arrived meanwhile have taken away neither focus nor text.
  await page.keyboard.type(' you');
  await expect(draft(page)).toHaveValue('Thank you');
  await expectAccessible(page);
  const reply = JSON.stringify({ text: 'Two more', mid: '', isChat: '1', type: '3', fromService: '9003' });
  expect(await bodiesOf(backEnd, REPLY)).toEqual([reply, reply]);
  expect(await backEnd.requests('requestMsg/9003/5014')).not.toEqual([]);
});

test('a message whose answer gets lost is in the thread, and says so', async ({ open, page, expectedErrors }) => {
  expectedErrors.push(/ERR_FAILED|reply\.json/);
  await open('/chat');
  await type(page, draft(page), 'A late table, please');
  await page.route(`**/${REPLY}`, async (route) => {
    // Fetching passes the message on to the back end, while the abort keeps the answer from the
    // page. The message is thus stored although sending looks like a failure.
    await route.fetch();
    await route.abort();
  });
  await press(page, button(page, 'Send'));
  await answerAlert(page, 'may have gone through');
  await expect(shown(page).filter({ hasText: 'A late table, please' })).toBeVisible();
});

test('the chat shows each message once and in order, alerts once, and stops with the page', async ({ open, page, expectedErrors }) => {
  expectedErrors.push(/500/);
  const fetches: Route[] = [];
  // The routes are collected and left unanswered. The void keeps the handler from returning the
  // number that push gives.
  await page.route(`**/${THREADS}`, (route) => void fetches.push(route));
  // Uses a request that is already waiting, or else moves the clock on by 8000 ms to bring about
  // the next poll. It empties the list and returns the newest route, so older ones caught with it
  // stay unanswered.
  const nextFetch = async (): Promise<Route> => {
    if (!fetches.length) await page.clock.fastForward(8000);
    await expect.poll(() => fetches.length).toBeGreaterThan(0);
    return fetches.splice(0).at(-1)!;
  };
  const texts = (...ids: number[]) => ids.map((id) => `<b>${id}</b>`);
  // The clock has to be in place before the page opens, so that the chat's timers run on it.
  await page.clock.install();
  await open('/chat');
  await expect(draft(page)).toBeVisible();

  await (await nextFetch()).fulfill({ json: REFUSED });
  await answerAlert(page, 'Oops');
  await expect(button(page, 'Try again')).toBeVisible();
  await (await nextFetch()).fulfill({ status: 500 });
  await (await nextFetch()).fulfill({ json: thread(1, 2) });
  await expect(shown(page)).toHaveText(texts(1, 2));
  // The fetch before this one succeeded, so this refusal begins a new run of failures and alerts
  // again. The 500 above followed a failure and is expected to pass without an alert.
  await (await nextFetch()).fulfill({ json: REFUSED });
  await answerAlert(page, 'Oops');
  await expect(shown(page)).toHaveText(texts(1, 2));

  // This request stays open while the next poll is answered with 2 and 4. Its late answer holds a
  // 3, which must not appear, and the repeated 2 and 4 must show once: the result is 1, 2, 4, 5.
  const slow = await nextFetch();
  await (await nextFetch()).fulfill({ json: thread(2, 4) });
  await expect(shown(page)).toHaveText(texts(1, 2, 4));
  await slow.fulfill({ json: thread(2, 3) });
  await (await nextFetch()).fulfill({ json: thread(4, 5) });
  await expect(shown(page)).toHaveText(texts(1, 2, 4, 5));
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await button(page, 'Back').click();
  await expect(page.locator('app-chat')).toHaveCount(0);
  // Requests from before leaving don't count. The 20 seconds are more than twice the step that
  // brings about a poll above.
  fetches.length = 0;
  await page.clock.fastForward(20_000);
  await expect(button(page, /^At your service/)).toBeVisible();
  expect(fetches).toEqual([]);
});

test('the thread list leads to the general chat and to a new message', async ({ open, page, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  await backEnd.answer({ path: THREADS, status: 500, times: 1 });
  await open('/messages');
  await answerAlert(page, 'Oops');
  await press(page, button(page, 'Try again'));
  await expect(page.getByRole('listitem')).toHaveText([/Hotel - Generic\s*Welcome, Ada/, /Spa/]);
  await expect(button(page, /Spa/)).toHaveCount(0);
  await expectAccessible(page);

  await press(page, button(page, /Hotel - Generic/));
  await expect(shown(page)).toHaveText([/Welcome, Ada/]);
  await draft(page).fill('Hello');
  await button(page, 'Send').click();
  await expect(page.getByText('Your message has been sent.').first()).toBeVisible();
  expect(await bodiesOf(backEnd, REPLY)).toEqual([JSON.stringify({ text: 'Hello', mid: 7001, isChat: '1', type: '3' })]);
  await page.goBack();
  // Both pages have a field named Your message, so the chat has to be gone before the draft
  // locator is used again.
  await expect(page.locator('app-chat')).toHaveCount(0);

  await press(page, button(page, 'New message'));
  await type(page, draft(page), 'Tea & cake');
  await expectAccessible(page);
  await press(page, button(page, 'Send'));
  await answerAlert(page, 'Reception will answer');
  await expect(page).toHaveURL('/tabs/home');
  // In a form body a space becomes + and the ampersand %26. Left as it is, the ampersand would cut
  // the text off after Tea.
  expect(await bodiesOf(backEnd, 'message/v5/room2hotel.json')).toEqual(['category=&text=Tea+%26+cake&isChat=1']);
});
