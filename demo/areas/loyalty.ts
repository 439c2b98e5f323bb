import type { Area } from './area.ts';

/** The loyalty scheme. No endpoints yet. */
export const loyalty: Area = () => undefined;
