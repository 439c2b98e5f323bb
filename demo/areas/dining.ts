import type { Area } from './area.ts';

/** Menus and food orders. No endpoints yet. */
export const dining: Area = () => undefined;
