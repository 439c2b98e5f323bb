/*
 * Disables the leader's name and surname in Querrow's fast check-in.
 */
import type { FastCheckInRecord } from '../model';

export const fastCheckIn: FastCheckInRecord = { disableLeaderName: true, disableLeaderSurname: true };
