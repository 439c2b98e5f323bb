import { randomUUID } from 'node:crypto';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

/** A request as the back end received it. */
export interface Recorded {
  readonly method: string;
  /** The URL's path and query string. */
  readonly path: string;
  readonly headers: Record<string, string>;
  readonly body: string;
}

/** A test's response override, for requests whose path contains `path`. */
export interface Otherwise {
  readonly path: string;
  /** 0 drops the connection without a response. */
  readonly status?: number;
  readonly body?: unknown;
  /** Response delay in milliseconds. */
  readonly delay?: number;
  /** How many requests it applies to; all by default. */
  times?: number;
}

/** The server-side state of one browser. */
export class Session {
  readonly requests: Recorded[] = [];
  readonly otherwise: Otherwise[] = [];
  private readonly values = new Map<string, unknown>();

  /** Returns an area's state, creating it on first use. */
  of<T>(area: string, make: () => T): T {
    if (!this.values.has(area)) this.values.set(area, make());
    return this.values.get(area) as T;
  }

  set(area: string, value: unknown): void {
    this.values.set(area, value);
  }
}

export interface Demo {
  Bindings: HttpBindings;
  Variables: { session: Session };
}

const COOKIE = 'demo-session';
const sessions = new Map<string, Session>();

export const sessionOf = (id: string): Session => {
  const session = sessions.get(id) ?? new Session();
  sessions.set(id, session);
  return session;
};

const wait = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

const record = async (c: Context<Demo>, session: Session): Promise<void> => {
  const { pathname, search } = new URL(c.req.url);
  session.requests.push({ method: c.req.method, path: pathname + search, headers: c.req.header(), body: await c.req.text() });
};

/** Middleware that finds the browser's session, records the request and applies a test's response override. */
export const withSession: MiddlewareHandler<Demo> = async (c, next) => {
  let id = getCookie(c, COOKIE);
  if (!id) {
    id = randomUUID();
    setCookie(c, COOKIE, id, { path: '/', httpOnly: true, sameSite: 'Lax' });
  }
  const session = sessionOf(id);
  c.set('session', session);
  await record(c, session);

  const override = session.otherwise.find((o) => c.req.url.includes(o.path) && o.times !== 0);
  if (override) {
    if (override.times) override.times--;
    if (override.delay) await wait(override.delay);
    if (override.status === 0) {
      c.env.outgoing.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (override.body !== undefined || override.status) {
      return c.json(override.body ?? null, (override.status ?? 200) as 200);
    }
  }
  return next();
};
