import type { Area } from './area.ts';

/** The list of offers. No endpoints yet. */
export const offers: Area = () => undefined;
