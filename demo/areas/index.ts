import type { Hono } from 'hono';
import type { Demo } from '../session.ts';
import { account } from './account.ts';
import { daily } from './daily.ts';
import { group } from './group.ts';
import { login } from './login.ts';
import { mapTiles } from './map-tiles.ts';
import { programme } from './programme.ts';
import { resort } from './resort.ts';
import { stay } from './stay.ts';

/** Each area of the back end adds its answers to the server. */
export type Area = (server: Hono<Demo>) => void;

/** Base addresses of the two APIs, for any property key. */
export const GUEST = '/backend/:property/mobile';
export const SECOND = '/backend/apps/:property';

export const areas: readonly Area[] = [account, daily, group, login, mapTiles, programme, resort, stay];
