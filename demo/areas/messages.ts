import type { Area } from './area.ts';

/** Chat and message threads. No endpoints yet. */
export const messages: Area = () => undefined;
