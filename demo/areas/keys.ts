import type { Area } from './area.ts';

/** Mobile keys and smart locks. No endpoints yet. */
export const keys: Area = () => undefined;
