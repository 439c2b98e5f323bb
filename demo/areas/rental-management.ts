import type { Area } from './area.ts';

/** A villa's occupancy and revenue. No endpoints yet. */
export const rentalManagement: Area = () => undefined;
