import type { RoomServiceRecord } from '../model';

export const roomService: RoomServiceRecord = { roomCharge: true, hideContactButton: true };
