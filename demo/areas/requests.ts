import type { Area } from './area.ts';

/** Guest requests and questionnaires. No endpoints yet. */
export const requests: Area = () => undefined;
