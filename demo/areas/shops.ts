import type { Area } from './area.ts';

/** The bike shop and the extras shop. No endpoints yet. */
export const shops: Area = () => undefined;
