import type { Area } from './area.ts';

/** The online check-ins. No endpoints yet. */
export const checkIn: Area = () => undefined;
