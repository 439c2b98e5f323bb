import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page } from '@playwright/test';
import type { PropertyName } from '../src/app/configurations';
import type { Otherwise, Recorded } from '../demo/session.ts';

/** The back end as a test sees it: what this browser asked for, and what to answer instead. */
export class BackEnd {
  private readonly page: Page;
  private readonly session: string;

  constructor(page: Page, session: string) {
    this.page = page;
    this.session = session;
  }

  async requests(path = ''): Promise<Recorded[]> {
    const reply = await this.page.request.get(`/demo/${this.session}/requests`);
    return ((await reply.json()) as Recorded[]).filter((request) => request.path.includes(path));
  }

  async answer(otherwise: Otherwise): Promise<void> {
    await this.page.request.post(`/demo/${this.session}/otherwise`, { data: otherwise });
  }
}

interface Fixtures {
  backEnd: BackEnd;
  /** A test adds the console errors that it provokes; any other fails it. */
  expectedErrors: RegExp[];
  /** Logs Ada Marlow in before the app starts: by her room, or with her own account. */
  logIn: (by?: 'room' | 'user') => Promise<void>;
  /** Starts the app of a property at an address. */
  open: (address?: string, property?: PropertyName, settings?: object) => Promise<void>;
}

/** What opens by itself over the home screen would stand in a test's way; the tests of it ask for it. */
const QUIET = ['tipperday/', 'offerperday/', 'shortfeedback/'];

export const test = base.extend<Fixtures>({
  expectedErrors: async ({}, use) => use([]),
  backEnd: async ({ page, context, baseURL }, use) => {
    const session = randomUUID();
    await context.addCookies([{ name: 'demo-session', value: session, url: baseURL }]);
    const backEnd = new BackEnd(page, session);
    await Promise.all(QUIET.map((path) => backEnd.answer({ path, body: {} })));
    await use(backEnd);
  },
  logIn: async ({ page, backEnd }, use) => {
    void backEnd;
    const path = '/backend/any/mobile/';
    await use(async (by = 'room') => {
      const token = await page.request.get(`${path}login_form`);
      const { result } = (await token.json()) as { result: { csrf: string } };
      const known: Record<string, string> = by === 'room' ? { room: '214', surname: 'Marlow' } : { nickname: 'ada@marlow.example' };
      const form = { _csrf_token: result.csrf, hotelId: '1', ...known, loginType: by };
      const reply = await page.request.post(`${path}${by === 'room' ? 'login_room' : 'login_check'}`, {
        form: by === 'room' ? form : { ...form, password: 'seabreeze' },
      });
      const guest = ((await reply.json()) as { result: object }).result;
      await page.addInitScript(
        (userInfo) => {
          // Once only, so that a log-out in the test lasts.
          if (!sessionStorage.getItem('logged-in')) localStorage.setItem('userInfo', userInfo);
          sessionStorage.setItem('logged-in', '1');
        },
        JSON.stringify({ ...guest, ...form }),
      );
    });
  },
  open: async ({ page, backEnd, expectedErrors }, use) => {
    void backEnd;
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
    });
    await use(async (address = '/', property = 'CalverinResort', settings = {}) => {
      await page.addInitScript((globals) => Object.assign(globalThis, globals), { PROPERTY: property, SETTINGS: settings });
      await page.goto(address);
    });
    expect(errors.filter((error) => !expectedErrors.some((expected) => expected.test(error)))).toEqual([]);
  },
});

export { expect };
