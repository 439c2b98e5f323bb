import type { Area } from './area.ts';

/** Room search and booking. No endpoints yet. */
export const booking: Area = () => undefined;
