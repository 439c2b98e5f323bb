import type { Area } from './area.ts';

/** The cruise line, the booking-engine check-in and casino points. No endpoints yet. */
export const specificHotelPages: Area = () => undefined;
