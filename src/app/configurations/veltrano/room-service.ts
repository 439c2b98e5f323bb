/*
 * Uses the shared themed order button settings as they are.
 */
import type { RoomServiceRecord } from '../model';
import { themedOrderButton } from '../shared/food-order';

export const roomService: RoomServiceRecord = themedOrderButton;
