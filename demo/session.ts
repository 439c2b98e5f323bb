import { randomUUID } from 'node:crypto';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

/** A request as the back end got it. */
export interface Recorded {
  readonly method: string;
  /** Path below the host, with its query. */
  readonly path: string;
  readonly headers: Record<string, string>;
  readonly body: string;
}

/** What a test wants instead of the usual answer, for requests whose path contains `path`. */
export interface Otherwise {
  readonly path: string;
  /** 0: no answer at all, the connection breaks. */
  readonly status?: number;
  readonly body?: unknown;
  /** Milliseconds before the answer. */
  readonly delay?: number;
  /** How many requests it holds for; without it, for all. */
  times?: number;
}

/** What the back end keeps of one browser. */
export class Session {
  readonly requests: Recorded[] = [];
  readonly otherwise: Otherwise[] = [];
  private readonly values = new Map<string, unknown>();

  /** State of one area, made at its first use. */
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

/** Finds the browser's session, records the request and answers otherwise where a test asked for it. */
export const withSession: MiddlewareHandler<Demo> = async (c, next) => {
  let id = getCookie(c, COOKIE);
  if (!id) {
    id = randomUUID();
    setCookie(c, COOKIE, id, { path: '/', httpOnly: true, sameSite: 'Lax' });
  }
  const session = sessionOf(id);
  c.set('session', session);
  await record(c, session);

  const otherwise = session.otherwise.find((o) => c.req.url.includes(o.path) && o.times !== 0);
  if (otherwise) {
    if (otherwise.times) otherwise.times--;
    if (otherwise.delay) await wait(otherwise.delay);
    if (otherwise.status === 0) {
      c.env.outgoing.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (otherwise.body !== undefined || otherwise.status) {
      return c.json(otherwise.body ?? null, (otherwise.status ?? 200) as 200);
    }
  }
  return next();
};
