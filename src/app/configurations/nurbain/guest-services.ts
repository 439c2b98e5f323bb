/*
 * Makes the guest count of guest services include children.
 */
import type { GuestServicesRecord } from '../model';

export const guestServices: GuestServicesRecord = { countsChildren: true };
