import type { Scene } from '../art.ts';
import { meanings } from '../words.ts';
import { sea } from './sea.ts';

const scenes = { sea } satisfies Record<string, Scene>;

const speaksOf = meanings({ sea: 'sea' });

/** The scene that a file's name speaks of. */
export const sceneOf = (file: string): Scene => scenes[speaksOf(file) ?? 'sea'];
