import { test as base, expect, type Page } from '@playwright/test';
import { randomUUID } from 'node:crypto';
import { knownGuests, presentStay } from '../demo/guests.ts';
import type { Otherwise, Recorded } from '../demo/session.ts';
import type { PropertyName } from '../src/app/configurations';
import type { LoginResult } from '../src/app/models/login.ts';
import type { ResultOf } from '../src/app/models/result-envelope.ts';
import type { Settings } from '../src/environments/settings.ts';

/** A test's handle on the back end: reads this browser's requests and overrides responses. */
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

  async confirmEmail(email: string): Promise<void> {
    await this.page.request.post(`/demo/${this.session}/confirm/${email}`);
  }
}

/** Settings with which a set that has its own page trees fetches the local back end's tree instead. */
export const servedTree: Partial<Settings> = { property: { zelmarPagetree: true } };

type GuestName = 'Ada' | 'Theo' | 'Iris';

interface Fixtures {
  backEnd: BackEnd;
  /** A test adds the console errors that it provokes; any other fails it. */
  expectedErrors: RegExp[];
  /** Logs a demo guest in before the app starts: by room, which needs a current stay, or with the guest's own account. */
  logIn: (by?: 'room' | 'user', name?: GuestName) => Promise<void>;
  /** Opens a property's app at a URL. */
  open: (address?: string, property?: PropertyName, settings?: Partial<Settings>) => Promise<void>;
}

/** Stubbed empty so that pop-ups over the home screen don't block tests; the pop-ups' own tests override this. */
const POPUP_ENDPOINTS = ['tipperday/', 'offerperday/', 'shortfeedback/'];

export const test = base.extend<Fixtures>({
  expectedErrors: async ({}, use) => use([]),
  backEnd: async ({ page, context, baseURL }, use) => {
    const session = randomUUID();
    await context.addCookies([{ name: 'demo-session', value: session, url: baseURL }]);
    const backEnd = new BackEnd(page, session);
    await Promise.all(POPUP_ENDPOINTS.map((path) => backEnd.answer({ path, body: {} })));
    await use(backEnd);
  },
  logIn: async ({ page, backEnd }, use) => {
    const path = '/backend/any/mobile/';
    await use(async (by = 'room', name = 'Ada') => {
      const guest = knownGuests().find((known) => known.name === name)!;
      if (!guest.verified) await backEnd.confirmEmail(guest.email);
      const token = await page.request.get(`${path}login_form`);
      const { result } = (await token.json()) as { result: { csrf: string } };
      const credentials: Record<string, string> =
        by === 'room' ? { room: presentStay(guest)?.room ?? '', surname: guest.surname } : { nickname: guest.email };
      const form = { _csrf_token: result.csrf, hotelId: '1', ...credentials, loginType: by };
      const reply = await page.request.post(`${path}${by === 'room' ? 'login_room' : 'login_check'}`, {
        form: by === 'room' ? form : { ...form, password: guest.password },
      });
      const { result: login } = (await reply.json()) as ResultOf<LoginResult>;
      expect(login.nor, `${name} can't log in by ${by}: ${login.msg}`).toBe('1');
      await page.addInitScript(
        (userInfo) => {
          // Only once, so that a logout during the test survives a reload.
          if (!sessionStorage.getItem('logged-in')) localStorage.setItem('userInfo', userInfo);
          sessionStorage.setItem('logged-in', '1');
        },
        JSON.stringify({ ...login, ...form }),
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

/** Has a property of a group chosen before the app starts. */
export const choose = (page: Page, id: number) =>
  page.addInitScript((hotelId) => {
    if (!sessionStorage.getItem('chosen')) Object.assign(localStorage, { groupHotelId: hotelId, hotelId });
    sessionStorage.setItem('chosen', '1');
  }, String(id));
