/*
 * Hides the contact button in room service and sets nothing else.
 */
import type { RoomServiceRecord } from '../model';

export const roomService: RoomServiceRecord = { hideContactButton: true };
