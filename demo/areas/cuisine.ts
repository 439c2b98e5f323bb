import type { Area } from './area.ts';

/** Restaurant tags, free tables and table reservations. No endpoints yet. */
export const cuisine: Area = () => undefined;
