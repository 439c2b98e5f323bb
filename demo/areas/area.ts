import type { Hono, MiddlewareHandler } from 'hono';
import type { ObservedValueOf } from 'rxjs';
import type { ResultEnvelope } from '../../src/app/models/result-envelope.ts';
import { guestOf } from '../guests.ts';
import type { Demo } from '../session.ts';

/** Registers one feature's endpoints on the server. */
export type Area = (server: Hono<Demo>) => void;

/** The response type of an API client method, for responses without a model of their own. */
export type ReplyOf<Call extends (...args: never[]) => unknown> = ObservedValueOf<ReturnType<Call>>;

/** Base paths of the two APIs, for any property key. */
export const GUEST = '/backend/:property/mobile';
export const SECOND = '/backend/apps/:property';

/** The guest API's answer to what it has accepted. */
export const accepted = (msg: string): ResultEnvelope => ({ result: { nor: '1', msg } });

export const notLoggedIn: ResultEnvelope = { result: { nor: '0', isLoggedIn: '0' } };

/** Middleware for what only a guest may ask. */
export const guestsOnly: MiddlewareHandler<Demo> = async (c, next) => (guestOf(c.get('session')) ? next() : c.json(notLoggedIn));

/** A page that opens outside the app. */
export const textPage = (title: string, body: string): string =>
  `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title><body style="font:18px/1.5 sans-serif;margin:2rem">${body}</body></html>`;
