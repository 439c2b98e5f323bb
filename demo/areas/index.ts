import { account } from './account.ts';
import type { Area } from './area.ts';
import { daily } from './daily.ts';
import { group } from './group.ts';
import { login } from './login.ts';
import { mapTiles } from './map-tiles.ts';
import { programme } from './programme.ts';
import { resort } from './resort.ts';
import { stay } from './stay.ts';

export const areas: readonly Area[] = [account, daily, group, login, mapTiles, programme, resort, stay];
