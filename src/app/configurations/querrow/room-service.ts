/*
 * Allows room charge and switches off the other Querrow room service options.
 */
import type { RoomServiceRecord } from '../model';

export const roomService: RoomServiceRecord = {
  deliveryOptions: false,
  feeInfo: false,
  roomCharge: true,
  showExtrasPrice: false,
  showRoomInput: false,
  hideContactButton: true,
};
