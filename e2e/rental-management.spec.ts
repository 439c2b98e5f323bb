import type { Page } from '@playwright/test';
import { expect, test } from './app.ts';
import { expectAccessible } from './axe.ts';
import { press } from './keyboard.ts';
import { ada, fill, submitLogIn } from './log-in-form.ts';

const ADDRESS = '/tabs/home/rental-management';
const path = 'owner/rentalmanagement/info';

const days = (page: Page, use: string) => page.getByRole('cell', { name: use });

test.use({ locale: 'en-US', timezoneId: 'America/Los_Angeles', reducedMotion: 'reduce' });

test('an owner who logs in on the way sees the villa’s month', async ({ open, page, backEnd }) => {
  await backEnd.answer({ path: 'currentguest', delay: 1500 });
  await open(ADDRESS);
  await fill(page, ada);
  await submitLogIn(page);
  for (const use of ['Rental Dates', 'Owner Dates', 'Vacancies']) await expect(days(page, use).first()).toBeVisible();
  await expect(page.getByText(/^[\d,]+€$/)).toBeVisible();
  await expectAccessible(page);
  const requests = await backEnd.requests(path);
  expect(requests.map(({ body }) => JSON.parse(body) as unknown)).toMatchObject([{ hotelId: 1, customerId: '5014', villaNumber: '214' }]);
});

test('under a month stands only its own answer', async ({ open, page, logIn, backEnd, expectedErrors }) => {
  expectedErrors.push(/rentalmanagement/);
  const answer = (totalRentalRevenues: string, more = {}) => {
    const reservations = { rentals: [{ checkInDate: '02/01/2030', checkOutDate: '04/01/2030' }] };
    const occupationPercentage = { owner: '0.27', rentals: '50.00', vacancies: '49.73' };
    return backEnd.answer({ path, body: { data: { reservations, occupationPercentage, totalRentalRevenues } }, times: 1, ...more });
  };
  await page.clock.setFixedTime(new Date('2030-01-31T20:00Z'));
  await answer('0');
  await logIn();
  await open(ADDRESS);
  await expect(days(page, 'Rental Dates')).toHaveText([/^\s*2\s/, /^\s*3\s/]);
  await expect(page.locator('section li')).toHaveText(['Rental Dates: 50%', 'Vacancies: 49.73%', 'Owner Dates: 0.27%']);
  await expect(page.getByText('0€')).toBeVisible();

  // December's answer is still on its way when January's request fails.
  await answer('2029', { delay: 60_000 });
  await press(page, page.getByRole('button', { name: 'Previous month' }));
  await expect(page.getByRole('table', { name: 'DECEMBER' })).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText(/[%€]/).or(days(page, 'Vacancies'))).toHaveCount(0);
  await expect.poll(() => backEnd.requests(path)).toHaveLength(2);
  await backEnd.answer({ path, status: 500, times: 1 });
  await press(page, page.getByRole('button', { name: 'Next month' }));
  await expect(page.getByRole('alert')).toContainText('We can’t show this right now.');
  await expect(page.getByText(/[%€]/).or(days(page, 'Vacancies'))).toHaveCount(0);

  await answer('2030');
  await press(page, page.getByRole('button', { name: 'Try again' }));
  await expect(page.getByText('2030€')).toBeVisible();
  const [, december] = await backEnd.requests(path);
  expect(december).toMatchObject({ method: 'POST', headers: { 'content-type': 'application/x-www-form-urlencoded' } });
  expect(JSON.parse(december!.body)).toEqual({
    hotelId: '1',
    customerId: '5014',
    selectedOccupancyMonth: '2029-12',
    selectedOccupancyPercentageYear: '2029',
    selectedOccupancyIncomeYear: '2029',
    villaNumber: '214',
  });
});

test('a guest without a villa finds the calendar empty', async ({ open, page, logIn, backEnd }) => {
  await logIn('user', 'Theo');
  await open(ADDRESS);
  await expect(page.getByText('No stays are on record for this month.')).toBeVisible();
  await expect(page.getByText('--€')).toBeVisible();
  await expect(page.getByText(': 0%')).toHaveCount(3);
  await expect(page.locator('section > * > svg')).toHaveCount(0);
  expect((await backEnd.requests(path))[0]?.body).toContain('"villaNumber":null');
});
