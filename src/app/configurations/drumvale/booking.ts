/*
 * Uses the shared activities-and-restaurants record itself, not a copy, so a change there reaches
 * drumvale.
 */
import type { BookingRecord } from '../model';
import { activitiesAndRestaurants } from '../shared/booking';

export const booking: BookingRecord = activitiesAndRestaurants;
