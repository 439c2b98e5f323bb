import type { RoomServiceRecord } from '../model';
import { villaRoomService } from '../shared/food-order';

export const roomService: RoomServiceRecord = villaRoomService;
