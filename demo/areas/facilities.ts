import type { Area } from './area.ts';

/** Reservations of facilities, and the slots of spa and golf. No endpoints yet. */
export const facilities: Area = () => undefined;
