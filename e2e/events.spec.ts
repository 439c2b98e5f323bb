import type { Page } from '@playwright/test';
import { addDays, addYears, format, getUnixTime, setHours, startOfToday } from 'date-fns';
import { dateOf } from '../demo/guests.ts';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { hold } from './hold.ts';
import { press } from './keyboard.ts';
import { callsOf, onPhone } from './phone.ts';

const WEEK = 'event/sevendays';
const MAJOR = 'event/futureevents';
const ALL = 'eventcategory/all';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tap = (page: Page, name: string | RegExp) => button(page, name).last().click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 });
const titles = (page: Page) => page.locator('.cards strong').filter({ visible: true });
const fromToday = (days: number, hour = 10) => setHours(addDays(startOfToday(), days), hour);

const event = (id: number, title: string, start: Date, more = {}) => ({
  id,
  title,
  date: format(start, 'yyyy-MM-dd HH:mm:ss'),
  dateTimestamp: getUnixTime(start),
  ...more,
});

/** Goes back, and waits until the page that is left has gone. */
const leave = async (page: Page, selector: string, count = 1) => {
  await expect(page.locator(selector)).toHaveCount(count);
  await expectAccessible(page);
  await press(page, button(page, 'Back').last());
  await expect(page.locator(selector)).toHaveCount(count - 1);
};

const chooseCategory = async (page: Page, name: string) => {
  await press(page, button(page, /^Categories/));
  await expect(page.locator('ion-action-sheet')).toBeFocused();
  await press(page, page.getByRole('dialog').getByRole('button', { name }));
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
};

test('the programme leaves no day empty below a major event, whatever the category or the hotel', async ({ page }) => {
  for (const list of [
    'veltrano/6?categories=6',
    'veltrano/6?categories=7',
    'veltrano/6?categories=8',
    'veltrano/6?categories=9',
    'lusandroresidences/7?',
  ]) {
    const [property, id, query] = list.split(/[/?]/);
    const reply = await page.request.post(`/backend/${property}/mobile/public/${WEEK}/list/${id}.json/en_us?${query}`, {
      data: { allHotels: false },
    });
    const { result } = (await reply.json()) as { result: Record<string, unknown[]> };
    expect(
      Object.values(result).map(({ length }) => length > 0),
      list,
    ).toEqual(Array(7).fill(true));
  }
});

test('the week leads to a day, an event and the month, by keyboard', async ({ open, page, backEnd }) => {
  const day = addDays(new Date(), 2);
  await open('/tabs/home');
  await press(page, button(page, /^Things to do/));
  await press(page, button(page, /^What’s on/).first());
  await expect(titles(page)).toHaveCount(8);
  await expectAccessible(page);
  await press(page, button(page, new RegExp(`${format(day, 'EEEE')}$`)));
  await expect(page).toHaveURL('/tabs/home/events1/3?id=91');
  await expect(page.locator('ion-title').last()).toHaveText(format(day, 'd MMMM'));
  await chooseCategory(page, 'Music');
  await expect(titles(page)).toHaveText(['Music under the pines']);

  await press(page, button(page, /Music under the pines/));
  await expect(page.locator('.facts p')).toHaveText(['Place: Garden', 'Duration: 2 hours', 'Time: 21:00']);
  await expect(page.locator('.leaflet-marker-icon')).toHaveCount(1);
  await leave(page, 'app-event-detail');
  await expect(titles(page)).toHaveCount(1);
  await leave(page, 'app-events1', 2);
  expect(await backEnd.requests('public/event/')).toHaveLength(2);

  await press(page, button(page, 'Month calendar'));
  const nextWeek = button(page, new RegExp(`^${format(addDays(new Date(), 9), 'EEEE d MMMM yyyy')}`));
  await expect(button(page, /^Sunrise yoga/)).toBeVisible();
  if (!(await nextWeek.count())) await tap(page, 'Next month');
  await press(page, nextWeek);
  await expectAccessible(page);
  await press(page, button(page, /^Concert on the water/));
  await expect(button(page, 'Dinner first')).toBeVisible();
  await expect(button(page, 'Call me back')).toBeHidden();
  await page.reload();
  await expect(page.getByText('We can’t find this event')).toBeVisible();
  await tap(page, 'Home');
  await expect(page).toHaveURL('/tabs/home');
});

test('a card opens its own day, also where the answer lacks days and fields', async ({ open, page, backEnd }) => {
  const result = { 2: [null, {}], 4: [event(5, 'Quiz', fromToday(3), { rsvp: true })], 6: null };
  await backEnd.answer({ path: WEEK, body: { result } });
  await backEnd.answer({ path: MAJOR, body: { result: [event(9, 'Gala', fromToday(20), { categoryName: 'Food/Wine;x=1' })] } });
  await open('/tabs/home/events1');
  await expect(page.locator('app-event-card')).toHaveCount(3);
  await tap(page, /View more/);
  await expect(heading(page, 'Gala')).toBeVisible();
  await leave(page, 'app-event-detail');
  await tap(page, /Quiz/);
  await expect(page).toHaveURL('/tabs/home/event-detail/sevenday/4/5');
  await expect(page.getByText('Duration: N/A')).toBeVisible();
  await tap(page, 'Call me back');
  await expect(page).toHaveURL('/log-in?path=%2Fcontact');
});

test('a day asks again for the major events of which the week has found none', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: MAJOR, body: { result: [] }, times: 1 });
  await open('/tabs/home/events1');
  await expect(titles(page).first()).toBeVisible();
  await tap(page, new RegExp(`${format(addDays(new Date(), 1), 'EEEE')}$`));
  await expect.poll(() => backEnd.requests(MAJOR)).toHaveLength(2);
  expect(await backEnd.requests(WEEK)).toHaveLength(1);
});

test('an event offers no contact where that page sends for the tray', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: WEEK, body: { result: { 1: [event(5, 'Quiz', fromToday(0), { rsvp: true })] } } });
  await open('/tabs/home/events1', 'Silvanu');
  await tap(page, /Quiz/);
  await expect(page.getByText('Duration: N/A')).toBeVisible();
  await expect(button(page, 'Call me back')).toHaveCount(0);
});

for (const [address, path, empty] of [
  ['events1', WEEK, { 1: [] }],
  ['events1/2', WEEK, []],
  ['events2?index=99', WEEK, {}],
  ['calendar?id=x', ALL, [{ events: null }]],
  ['event-final?id=700', 'getevent', null],
] as const) {
  test(`${address} tells loading, failed and empty apart`, async ({ open, page, backEnd, expectedErrors }) => {
    expectedErrors.push(/500/);
    const release = await hold(page, path);
    await backEnd.answer({ path, body: { result: empty } });
    await backEnd.answer({ path, status: 500, times: 1 });
    await open(`/tabs/home/${address}`);
    await expect(page.locator('app-skeleton').first()).toBeVisible();
    release();
    await tap(page, 'Try again');
    await expect(page.getByText(/Nothing is planned just yet|We can’t find this event/)).toBeVisible();
    await expectAccessible(page);
  });
}

test('each list shows the events of its own node, whatever was opened before', async ({ open, page, backEnd }) => {
  const served = await page.request.get('/backend/calverinresort/mobile/public/pagetree/extract/1/iphone/en_us');
  const tree = (await served.json()) as { screens_data: Record<string, object> };
  const node = (title: string, titleHTML5: string, serviceKey: string) => ({ class: 'Service', title, titleHTML5, serviceKey });
  Object.assign(tree.screens_data, { 10: node('calendarotherview', 'Eat & drink', '8'), 20: node('calendar', 'Spa', '6') });
  await backEnd.answer({ path: 'pagetree/extract', body: tree });
  await backEnd.answer({ path: 'nodelink/list', body: { result: [] } });
  await open('/tabs/home');

  await tap(page, /^Eat & drink/);
  await expect(titles(page)).toHaveText(['Music under the pines']);
  await tap(page, 'Month calendar');
  await expect(page.locator('.day strong')).toHaveText(['Music under the pines']);
  await leave(page, 'app-events-calendar');
  await tap(page, /Music under the pines/);
  await leave(page, 'app-event-detail');
  await leave(page, 'app-events2');

  await tap(page, /^Spa/);
  await tap(page, new RegExp(`${format(addDays(new Date(), 1), 'EEEE')}$`));
  await expect(page.locator('ion-title').last()).toHaveText('Tomorrow');
  await page.reload();
  await expect(titles(page).first()).toHaveText('Sunrise yoga');
  await expect(titles(page).last()).toHaveText('Sailing for beginners');
  expect((await backEnd.requests(WEEK)).map(({ path }) => path.split('?')[1])).toEqual(['categories=8', 'categories=6', 'categories=6']);
});

test('a list does not wait for a page tree that can’t be had', async ({ open, page, logIn, backEnd, expectedErrors }) => {
  expectedErrors.push(/500/);
  await backEnd.answer({ path: 'pagetree/extract', status: 500 });
  await logIn();
  await open('/tabs/home/calendar');
  await expect(button(page, /^Sunrise yoga/)).toBeVisible();
});

test('the day view follows area, day and category, and goes back in one step', async ({ open, page, logIn, backEnd }) => {
  await page.addInitScript(() => localStorage.setItem('hotelId', '5'));
  await logIn();
  await open('/tabs/home', 'CostaLusandroNew');
  await tap(page, /Today at the resort/);
  await expect(titles(page).last()).toHaveText(/Sailing|Wine/);
  await chooseCategory(page, 'Music');
  await expect(titles(page)).toHaveCount(1);
  await press(page, button(page, 'Tomorrow'));
  await expect(page).toHaveURL(new RegExp(`id=346.*date=${dateOf(fromToday(1))}&index=1`));
  await expect(button(page, /Sunrise yoga/).locator('.place')).toHaveCSS('color', 'rgb(107, 74, 125)');

  await press(page, button(page, 'Choose Area'));
  await press(page, button(page, 'Lusandro Bay'));
  await expect(titles(page).first()).toHaveText('Sunrise yoga');
  await expect(button(page, /Music under the pines/)).toBeHidden();
  expect((await backEnd.requests(WEEK)).slice(-2).map(({ path, body }) => [/list\/(\d)/.exec(path)?.[1], body])).toEqual([
    ['5', '{"allHotels":true}'],
    ['4', '{"allHotels":false}'],
  ]);
  await press(page, button(page, /Sailing/));
  await expect(page).toHaveURL('/tabs/home/event-detail/sevenday/2/704');
  await leave(page, 'app-event-detail');
  await leave(page, 'app-events2');
  await expect(page).toHaveURL(/\/tabs\/home(\?|$)/);
});

test('the day view keeps the chosen day while the app lies open overnight', async ({ open, page }) => {
  await page.clock.setFixedTime('2030-05-01T22:00');
  await open('/tabs/home/events2', 'Gorvath');
  await tap(page, '04 May');
  await expect(page).toHaveURL(/date=2030-05-04/);
  await page.clock.setFixedTime('2030-05-02T08:00');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(button(page, '01 May')).toHaveCount(0);
  await expect(button(page, '08 May')).toBeVisible();
  await expect(page.getByRole('button', { pressed: true })).toHaveText('04 May');
});

test('an event with many links leaves each of them and its title free', async ({ open, page, logIn, backEnd }) => {
  const names = ['Reserve a table', 'See the menu', 'Meet the band', 'Ask reception'];
  const buttonlinks = names.map((name) => ({ name, link: 'https://www.example.com' }));
  await backEnd.answer({ path: WEEK, body: { result: { 1: [event(5, 'Jazz', fromToday(0), { buttonlinks })] } } });
  await page.addInitScript(() => localStorage.setItem('hotelId', '5'));
  await logIn();
  await open('/tabs/home/events2', 'CostaLusandroNew');
  await tap(page, /Jazz/);
  for (const target of [heading(page, 'Jazz'), ...names.map((name) => button(page, name))]) await target.click({ trial: true });
});

test('the month lists this year’s events, and each enters the phone’s calendar with its own time', async ({ open, page, backEnd }) => {
  await onPhone(page, { CapacitorCalendar: { requestFullCalendarAccess: {}, createEvent: {} } });
  const [morning, evening] = [fromToday(0, 9), fromToday(0, 20)];
  const events = [event(1, 'Yoga', morning), event(1, 'Yoga', evening, { place: 'Pier' }), event(2, 'Jubilee', addYears(morning, 4))];
  await backEnd.answer({ path: ALL, body: { result: { sport: { events } } } });
  await open('/tabs/home/calendar', 'VazerEduz');
  await expect(page.locator('.day button')).toHaveText([/Yoga\s*9:00 AM/, /Yoga\s*8:00 PM/]);
  await tap(page, /8:00 PM/);
  await tap(page, 'Add to calendar');
  const times = { startDate: evening.getTime(), endDate: fromToday(0, 21).getTime() };
  await expect
    .poll(() => callsOf(page, 'CapacitorCalendar.createEvent'))
    .toEqual([{ title: 'Yoga - Pier', location: 'vazereduz', description: '', ...times }]);
});

test('Gorvath opens today’s events from its home menu and from its tab', async ({ open, page }) => {
  await open('/tabs/home', 'Gorvath');
  // The picture alone is a button, not its unseen heading.
  await expect(button(page, /^Area guide/)).toHaveCount(1);
  await tap(page, /Sunrise yoga/);
  await expect(heading(page, 'Sunrise yoga')).toBeVisible();
  await leave(page, 'app-event-detail');
  await tap(page, /^What.s\son$/);
  await expect(page.getByRole('button', { name: 'Today', pressed: true })).toHaveClass(/gorvathSelectedMenuItem/);
  await expect(button(page, /^Sunrise yoga/).locator('img')).toHaveAttribute('src', /yoga-pier-sunrise\.jpg$/);
});

test('an event of the timeline places its buttons as the back end says', async ({ open, page, logIn, backEnd }) => {
  await onPhone(page, { Browser: { open: null } });
  const links = (kind: string) => ['bottom', '', 'nowhere', 'info', 'image'].map((at) => ({ name: `${kind} ${at}`, nameOfClass: at }));
  const buttonLinks = links('Link').map((link) => ({ ...link, link: 'https://www.example.com/more' }));
  await backEnd.answer({ path: 'getevent', body: { result: { title: 'Yoga', bookingLinks: links('Book'), buttonLinks } } });
  await backEnd.answer({ path: 'android/version', body: { result: {} } });
  await logIn();
  await open('/tabs/home?type=WEEK', 'Yavrel');
  await press(page, button(page, /Sunrise yoga/));
  await expect(page.locator('app-event-final ion-button')).toHaveText(
    ['image', '', 'info', 'bottom'].flatMap((at) => [`Book ${at}`, `Link ${at}`]),
  );
  expect((await backEnd.requests('getevent/en_us')).map(({ body }) => body)).toEqual([`{"id":"700","date":"${dateOf(new Date())}"}`]);
  await expectAccessible(page);
  await press(page, button(page, 'Link info'));
  await expect.poll(() => callsOf(page, 'Browser.open')).toEqual([{ url: 'https://www.example.com/more' }]);
});
