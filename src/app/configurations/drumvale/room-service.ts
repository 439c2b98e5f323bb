/*
 * Reuses the shared contactless record itself, so an edit there applies here too.
 */
import type { RoomServiceRecord } from '../model';
import { contactlessRoomService } from '../shared/food-order';

export const roomService: RoomServiceRecord = contactlessRoomService;
